namespace Gorvath;

public static class EquipSuffixFactory
{
    /// <summary>Null for a type that has no affix.</summary>
    public static AffixSkillBase? GenerateByType(EquipSuffixType type) => type switch
    {
        EquipSuffixType.eArmor => new ArmorAffix(),
        _ => null,
    };
}
