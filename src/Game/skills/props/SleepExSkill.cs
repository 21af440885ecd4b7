namespace Gorvath;

/// <summary>All monsters in sight sleep until they are struck.</summary>
public sealed class SleepExSkill : SightPropSkill
{
    private static readonly SleepSkill root = SkillBase.MakeStatus<SleepSkill>(null, 1);

    public SleepExSkill() => bossRefusal = "ppc_boss";

    public override bool DoWork()
    {
        foreach (var monster in GameData.visiableMonsterList) monster.isBeHited = false; // what was before wakes nobody
        return base.DoWork();
    }

    protected override bool Suits(Monster monster) => !monster.IsHasBuffState(ActorBuffState.eAllImmune);

    /// <summary>Who was struck is about to wake.</summary>
    protected override bool Feels(Monster monster) => Suits(monster) && (monster.isBeHited || !monster.IsHasDebuffState(ActorDebuffState.eSleep));

    protected override void Work(Monster monster)
    {
        root.SetOwner(owner);
        root.SetTarget(monster);
    }
}
