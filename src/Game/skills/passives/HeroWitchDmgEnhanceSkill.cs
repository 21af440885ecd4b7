namespace Gorvath;

/// <summary>The mana that a skill costs also heals.</summary>
public sealed class HeroWitchDmgEnhanceSkill : HeroGiftSkillBase
{
    protected override void Apply(int sign)
    {
        if (sign > 0) target.AddBuffState(ActorBuffState.eWitchDmgEnhance);
        else target.RemoveBuffState(ActorBuffState.eWitchDmgEnhance);
    }
}
