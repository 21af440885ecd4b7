namespace Gorvath;

/// <summary>One blow of the hero for everybody in sight.</summary>
public sealed class BombSkill : SightPropSkill
{
    /// <summary>It goes off even when nobody is there.</summary>
    public override bool CheckIsTrigger(ref string tips) => MagicBltUI.MagicVal >= (attr?.GetFullCost() ?? 0) || base.CheckIsTrigger(ref tips);

    protected override bool Feels(Monster monster) => Suits(monster) && IsOpenTo(owner, monster);

    protected override void Work(Monster monster)
    {
        SkillFxManager.ShowItemBigBomb(monster.Owner.Position);
        if (owner is null) return;
        int damage = owner.GetFinalDmg(EquipSlot.eMainHand);
        if (owner.attackMode == AttackMode.eMagicAttack) monster.BeForceMagicalAttacked(damage, owner.magicType, isBeatBack: false, needSound: true);
        else monster.BeForcePhysicalAttacked(damage, isBeatBack: false, needSound: true);
    }
}
