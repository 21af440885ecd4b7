namespace Gorvath;

/// <summary>Blood vials heal twice as much. A god gives it, too.</summary>
public sealed class HeroBloodEnhanceSkill : GodAffixBase
{
    protected override void Apply(int sign) => BloodItem.SetRateVal(sign);
}
