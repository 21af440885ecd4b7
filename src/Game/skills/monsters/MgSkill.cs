namespace Gorvath;

/// <summary>Whoever casts it takes less damage.</summary>
public class MgSkill : MRateSkillBase
{
    protected override BaseExtAttribute Change => new() { mgRate = attr.val };

    protected override Actor? Bearer => owner;
}
