namespace Gorvath;

/// <summary>The bearer's next blow is one of an element. It uses that up, and each round brings it back.</summary>
public abstract class EnchantingSkillBase : SkillBase
{
    private readonly MagicType magicType;

    protected EnchantingSkillBase(MagicType magicType) => (this.magicType, isTargetSelf, isTargetActive) = (magicType, true, true);

    /// <summary>For more than one blow.</summary>
    protected virtual bool IsRenewed => true;

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        if ((IsRenewed || !isUsed) && owner is { isEnchanting: false })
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
