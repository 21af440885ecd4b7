namespace Gorvath;

/// <summary>With some luck the target loses a share of the life that it has left.</summary>
public sealed class HpDecAffix : CombatAttackAffixBase
{
    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        if (Roll()) target.LoseHp(affectVal);
        return isUsed = true;
    }
}
