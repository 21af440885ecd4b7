namespace Gorvath;

/// <summary>A monster whose blows become magic. It lies on the hero, to end with him; the monster keeps the element.</summary>
public sealed class MEnchantingSkill : SkillBase
{
    private readonly MagicType magicType;

    public MEnchantingSkill(MagicType magicType) => (this.magicType, isTargetActive, isTargetSelf) = (magicType, true, true);

    public override bool DoWork()
    {
        isUsed = true; // the first round counts, too
        if (!base.DoWork()) return false;
        if (owner is null) return true;
        owner.isEnchanting = true;
        owner.AttackModePush(AttackMode.eMagicAttack, magicType);
        return true;
    }
}
