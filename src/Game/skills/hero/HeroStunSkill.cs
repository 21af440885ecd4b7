namespace Gorvath;

/// <summary>Stuns a monster.</summary>
public sealed class HeroStunSkill : MultiTargetsSkillBase
{
    public HeroStunSkill() => (buffType, isClearByLevel) = (BuffType.eDebuff, true);

    /// <summary>A blow that stuns.</summary>
    public static void Cast(Hero hero, Actor target, int rounds) => MakeStatus<HeroStunSkill>(hero, rounds).SetTarget(target);

    public override bool Init()
    {
        if (!base.Init()) return false;
        target.AddDebuffState(ActorDebuffState.eStun, true);
        isUsed = true;
        return true;
    }

    public override void EndWork()
    {
        if (target is Monster) target.RemoveDebuffState(ActorDebuffState.eStun);
    }
}
