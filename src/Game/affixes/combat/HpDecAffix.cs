namespace Gorvath;

/// <summary>With some luck the target loses a share of the life that it has left.</summary>
public sealed class HpDecAffix : CombatAttackAffixBase
{
    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        isUsed = true;
        if (!Roll()) return true;
        if (owner is MonsterBase monster) GameData.SetHeroDieByMonster(monster.AvatarName, monster); // he may have blocked the blow itself
        target.LoseHp(affectVal);
        return true;
    }
}
