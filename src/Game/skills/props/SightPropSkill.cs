/*
 * Runs one effect on every fitting monster in sight. CheckIsTrigger refuses for price, then boss
 * battle, then lack of targets; once the use is paid, DoWork filters the targets afresh and calls
 * Work on each. Subclasses narrow the choice through GetTargets and Suits, and Feels decides
 * whether a use is worthwhile.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A prop for every monster in sight.</summary>
public abstract class SightPropSkill : PropSkillBase
{
    /// <summary>Useless in the boss's hall; says so, or leaves it at the general answer.</summary>
    protected string? bossRefusal;

    protected SightPropSkill() => isTargetAll = true;

    public override bool CheckIsTrigger(ref string tips)
    {
        if (!base.CheckIsTrigger(ref tips)) return false;
        // Null lets the prop work in a boss battle, an empty text refuses with the tip unchanged,
        // and any other text is the key of the tip.
        if (GameData.isBossBattle && bossRefusal != null)
        {
            if (bossRefusal != "") tips = Localization.Get(bossRefusal);
            return false;
        }
        if (GetTargets().Count > 0) return true;
        tips = Localization.Get("ppc_no_available_monster");
        return false;
    }

    public override bool DoWork()
    {
        // ToArray fixes the targets before the first Work, so a kill or a move may change the
        // monster list without breaking the loop.
        foreach (var monster in GetTargets().Where(static one => one.Exists() && one.state != ActorState.eDied).Where(Suits).ToArray()) Work(monster);
        return true;
    }

    protected override bool IsOfUse(Hero hero) => GetTargets().Exists(one => one.state != ActorState.eDied && Feels(one));

    protected virtual List<Monster> GetTargets() => GameData.GetAvailableMonsterList();

    protected virtual bool Suits(Monster monster) => monster.monsterLvlType != MonsterLevelType.eBoss;

    /// <summary>It would be another monster afterwards.</summary>
    protected virtual bool Feels(Monster monster) => Suits(monster);

    protected abstract void Work(Monster monster);
}
