namespace Gorvath;

/// <summary>Every blow hits him, and hurts the striker twice as much.</summary>
public sealed class HeroRevengeSkill : HeroSelfSkill
{
    public HeroRevengeSkill() => worksAtOnce = true;

    public override void EndWork()
    {
        target.RemoveDebuffState(ActorDebuffState.eIgnoreMiss);
        target.RemoveBuffState(ActorBuffState.eRevenge);
    }

    protected override void Apply()
    {
        target.AddDebuffState(ActorDebuffState.eIgnoreMiss, true);
        target.AddBuffState(ActorBuffState.eRevenge);
        SkillFxManager.ShowHeroRevengeSkill();
    }
}
