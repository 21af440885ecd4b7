namespace Gorvath;

/// <summary>
/// A monster's last word: whoever struck it down carries a curse for the rest of the run, or until it is cleaned off.
/// </summary>
public abstract class RunCurseAffixBase<T> : DiedAffixBase where T : RunCurseAffixBase<T>, IRunCurse
{
    /// <summary>So many curses of this kind lie on the hero.</summary>
    public static int overlapCount;

    /// <summary>The sum of what they have changed.</summary>
    protected static int total;

    static RunCurseAffixBase() => GameData.onResetAllData += Reset;

    /// <summary>False when the hero is immune.</summary>
    public static bool SetEffect(int val)
    {
        ActorBuffState[] wards = [T.Ward, ActorBuffState.eAllImmune, ActorBuffState.eDebuffAntiByProp];
        if (Hero.GetCurHero() is not { } hero || wards.Any(hero.IsHasBuffState)) return false;
        T.Change(hero, val);
        total += val;
        overlapCount++;
        Show();
        return true;
    }

    /// <summary>After a saved run was restored, and the hero's stats with it.</summary>
    public static void ForceInit() => Show();

    public static void Cleaner()
    {
        if (Hero.GetCurHero() is { } hero) T.Change(hero, -total);
        Reset();
        Show();
    }

    public static void Reset() => (total, overlapCount) = (0, 0);

    public override bool AutoWork() => owner.attackActor != null && SetEffect(Amount);

    private static void Show() => BuffManagerBase.GetInstance().setDeBuff(T.Icon, overlapCount);
}
