using Gorvath.Engine;

namespace Gorvath;

// What it carries: affixes in a list for each hook, and skills.
public abstract partial class Actor
{
    public readonly List<AffixSkillBase> attrAffixList = [], roundAffixList = [], gridTurnOverAffixList = [], gridRoundAffixList = [],
        combatBeforeAtkAffixList = [], combatAtkAffixList = [], combatBeforeBeAtkAffixList = [], combatBeAtkAffixList = [],
        diedAffixList = [], equipReplaceAffixList = [];

    /// <summary>The skills that lie on the actor.</summary>
    public readonly List<AutoWorkBase> autoworkList = [];

    /// <summary>The actor's round. Stone has none.</summary>
    public virtual bool AutoWork()
    {
        if (state == ActorState.eDied) return false;
        if (IsHasDebuffState(ActorDebuffState.ePetrochemical)) return true;
        IteratorList(roundAffixList);
        if (state != ActorState.eDied) IteratorList(autoworkList);
        return true;
    }

    public void DoGridTurnOverByList() => IteratorList(gridTurnOverAffixList);

    public void DoGridRoundByList() => IteratorList(gridRoundAffixList);

    public void SetReleaseState(int slot, SkillReleaseState release)
    {
        if (slot < skillReleaseStateList.Count) skillReleaseStateList[slot] = release;
    }

    /// <summary>Those that run before a blow reaches the actor stay.</summary>
    public virtual void RemoveAllAffix()
    {
        foreach (var list in HookLists().Prepend(attrAffixList)) ClearAffixList(list);
    }

    public virtual void SetAllAffixState(bool isSuspend)
    {
        foreach (var list in HookLists()) SetAffixListState(list, isSuspend);
        GameData.SetEventWorkListState(this, isSuspend);
    }

    public virtual void RemoveAllSkills() { }

    /// <summary>From the last to the first, so that one may leave while it works. If the actor dies of one the others wait: it may get up again.</summary>
    protected void IteratorList<T>(List<T> list) where T : AutoWorkBase
    {
        var before = state;
        for (int i = list.Count - 1; i >= 0 && state == before; i--)
        {
            if (i < list.Count) Work(list[i]);
        }
    }

    /// <summary>The hooks of a blow: from the first to the last, those that join meanwhile included.</summary>
    protected void IteratorAffixList(List<AffixSkillBase> list, Actor other)
    {
        for (int i = 0; i < list.Count; i++)
        {
            var affix = list[i];
            affix.SetTarget(other);
            Work(affix);
            CheckState();
        }
    }

    protected static void ClearAffixList(List<AffixSkillBase> list)
    {
        for (int i = list.Count - 1; i >= 0 && list.Count > 0; i--)
        {
            if (i >= list.Count)
            {
                i = list.Count - 1; // one affix has taken others along
                Log.Info("clear occur");
            }
            list[i].RemoveTarget();
        }
        list.Clear();
    }

    protected static void ClearAffixListByLevel(List<AffixSkillBase> list)
    {
        foreach (var affix in list.Where(static affix => affix.isClearByLevel).Reverse().ToArray()) affix.RemoveTarget();
    }

    protected static void ResetAffixListByLevel(List<AffixSkillBase> list)
    {
        foreach (var affix in list.Where(static affix => affix.isResetByLevel).ToArray()) affix.ResetTarget();
    }

    protected static void SetAffixListState(List<AffixSkillBase> list, bool isSuspend)
    {
        foreach (var affix in list.ToArray())
        {
            if (isSuspend) affix.Suspend();
            else affix.Resume();
        }
    }

    protected static void ClearSkillBase(List<AutoWorkBase> list)
    {
        foreach (var skill in list.OfType<SkillBase>().Reverse().ToArray()) skill.DoUnInit();
    }

    protected static void ClearSkillBaseByLevel(List<AutoWorkBase> list)
    {
        foreach (var skill in list.OfType<SkillBase>().Where(static skill => skill.isClearByLevel).Reverse().ToArray()) skill.DoUnInit();
    }

    private static void Work(AutoWorkBase work)
    {
        if (work is AffixSkillBase) Log.Info($"{work.GetType().Name} trigger!");
        work.AutoWork();
    }

    private IEnumerable<List<AffixSkillBase>> HookLists() =>
    [
        roundAffixList, gridTurnOverAffixList, gridRoundAffixList,
        combatBeforeAtkAffixList, combatAtkAffixList, combatBeAtkAffixList, equipReplaceAffixList, diedAffixList,
    ];
}
