namespace Gorvath;

public static class PropSkillFactory
{
    /// <summary>A new prop skill; null for a type that has none.</summary>
    public static PropSkillBase? GenerateByType(PropType type) => type switch
    {
        PropType.eLittleBloodBottle or PropType.eBigBloodBottle => new BloodBottleSkill(),
        PropType.eLittleMagicBottle or PropType.eBigMagicBottle => new MagicBottleSkill(),
        PropType.eResetBallista => new ResetBallistaSkill(),
        _ => null,
    };
}
