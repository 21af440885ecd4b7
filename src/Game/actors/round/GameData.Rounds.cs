using Gorvath.Engine;

namespace Gorvath;

// The round driver: after each turn the monsters and the hero take their round, and event affixes do their work.
public static partial class GameData
{
    public static void AddAutoWork(Actor? actor)
    {
        if (actor.Exists() && !autoList.Contains(actor)) autoList.Add(actor);
    }

    public static void RemoveAutoWork(Actor? actor)
    {
        if (actor.Exists()) autoList.Remove(actor);
    }

    public static void CleanAutoWorkList() => autoList.RemoveAll(static actor => !actor.Exists() || !actor.isExistForever);

    /// <summary>Monsters first, in the order in which they came. Who joins meanwhile waits for the next round.</summary>
    public static void AutoWork()
    {
        var (monsters, heroes) = (autoList.OfType<MonsterBase>().ToArray(), autoList.OfType<Hero>().ToArray());
        foreach (Actor actor in (Actor[])[.. monsters, .. heroes])
        {
            if (actor.Exists()) actor.AutoWork();
        }
    }

    public static void AddEventWork(AffixSkillBase work)
    {
        if (!eventList.Contains(work)) eventList.Add(work);
    }

    public static void RemoveEventWork(AffixSkillBase work) => eventList.Remove(work);

    /// <summary>Works every event affix once, also those that join meanwhile, and puts the hero's skills back to idle.</summary>
    public static void EventWork()
    {
        for (int i = 0; i < eventList.Count; i++)
        {
            var work = eventList[i];
            work.AutoWork();
            if (i < eventList.Count && eventList[i] != work) i--; // it has left; another took its place
        }
        var states = Hero.GetCurHero()?.skillReleaseStateList;
        for (int slot = 0; slot < states?.Count; slot++) states[slot] = SkillReleaseState.eIdle;
    }

    public static void SetEventWorkListState(Actor owner, bool isSuspend)
    {
        foreach (var work in eventList.Where(work => work.owner == owner).Reverse().ToArray())
        {
            if (isSuspend) work.Suspend();
            else work.Resume();
        }
    }

    public static void CopyEventWorkList(List<AffixSkillBase> from, List<AffixSkillBase> to) =>
        CommonUtils.UniqueInsert(to, from.Where(static work => work is EventAffixBase { isExistForever: true }));

    public static void CleanEventWorkList() => ForEvents(static _ => true, static work => work.RemoveTarget());

    public static void ResetEventWorkListByLevel() => ForEvents(static work => work.isResetByLevel, static work => work.ResetTarget());

    public static void CleanEventWorkListByLevel() => ForEvents(static work => work.isClearByLevel, static work => work.RemoveTarget());

    private static void ForEvents(Func<AffixSkillBase, bool> which, Action<AffixSkillBase> act)
    {
        foreach (var work in eventList.Where(which).Reverse().ToArray()) act(work);
    }
}
