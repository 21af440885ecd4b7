namespace Gorvath;

/// <summary>With some luck the target loses a share of all its life.</summary>
public sealed class HpDecByMaxAffix : CombatAttackAffixBase
{
    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        if (Roll()) target.LoseHpByMax(affectVal);
        return true;
    }
}
