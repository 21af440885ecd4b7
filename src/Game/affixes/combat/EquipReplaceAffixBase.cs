namespace Gorvath;

/// <summary>Runs when the owner puts an item on or off.</summary>
public abstract class EquipReplaceAffixBase : CombatAffixBase
{
    protected EquipReplaceAffixBase() => usageType = AffixUsageType.eEquipReplace;

    protected override List<AffixSkillBase> HookList => owner.equipReplaceAffixList;
}
