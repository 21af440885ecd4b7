namespace Gorvath;

/// <summary>The wearer's next blow is one of an element.</summary>
public sealed class EquipElementalSkill : SkillBase
{
    private readonly MagicType magicType;

    public EquipElementalSkill(MagicType magicType) => (this.magicType, isTargetSelf, isTargetActive) = (magicType, true, true);

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        if (!isUsed && owner is { isEnchanting: false })
        {
            owner.isEnchanting = true;
            owner.AttackModePush(AttackMode.eMagicAttack, magicType);
        }
        return isUsed = true;
    }

    /// <summary>A blow has used it up, or nobody will.</summary>
    public override void EndWork()
    {
        if (owner is not { isEnchanting: true }) return;
        owner.isEnchanting = false;
        owner.AttackModePop();
    }
}
