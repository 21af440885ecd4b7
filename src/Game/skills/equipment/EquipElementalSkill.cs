namespace Gorvath;

/// <summary>The wearer's next blow is one of an element.</summary>
public sealed class EquipElementalSkill(MagicType magicType) : EnchantingSkillBase(magicType)
{
    protected override bool IsRenewed => false;
}
