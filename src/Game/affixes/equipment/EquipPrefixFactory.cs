namespace Gorvath;

public static class EquipPrefixFactory
{
    /// <summary>Null for a type that has no affix.</summary>
    public static AffixSkillBase? GenerateByType(EquipPrefixType type) => type switch
    {
        EquipPrefixType.eHitRate => new HitRateAffix(),
        _ => null,
    };
}
