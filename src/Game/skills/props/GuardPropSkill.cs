namespace Gorvath;

/// <summary>A state that helps the hero for some rounds. Used again, it begins anew.</summary>
public abstract class GuardPropSkill<T> : HeroPropSkill where T : SkillBase, new()
{
    protected static readonly T root = SkillBase.MakeStatus<T>(null, 0);

    /// <summary>Right after another one it would add no round.</summary>
    protected override bool IsOfUse(Hero hero) => root.target != hero || root.currentRound < Amount;

    protected override void Work(Hero hero)
    {
        root.SetOwner(hero);
        root.SetSkillAttr(new SkillBaseAttribute { skillName = typeof(T).Name, round = Amount });
        root.SetTarget(hero);
    }
}
