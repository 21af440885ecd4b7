/*
 * Lowers the damage of visible monsters by the number of blocked cells plus one, and works it out
 * anew each round. The dictionary holds the loss now in force on each monster, so Weaken applies
 * only the difference and EndWork can give back just what was taken.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The more covers the monsters hold shut, the weaker they strike.</summary>
public sealed class HeroBleedingPlusSkill : HeroSelfSkill
{
    /// <summary>What each monster has lost.</summary>
    private readonly Dictionary<MonsterBase, int> monsterList = [];

    public HeroBleedingPlusSkill() => worksAtOnce = true;

    public override bool Init()
    {
        // Sounds even when base.Init then refuses.
        AudioManager.GetInstance()?.PlayHuh();
        return base.Init();
    }

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        overlapCount = GridWork.GetBlockGridCount();
        foreach (var monster in GameData.visiableMonsterList.Where(static one => one.Exists() && !one.IsHasBuffState(ActorBuffState.eAllImmune)).ToArray())
        {
            // With no cell blocked the loss is still 1.
            Weaken(monster, overlapCount + 1);
            monster.AddDebuffState(ActorDebuffState.eAtkDown, true);
        }
        ShowIcon(ActorBuffState.eBleedingPlus, 1);
        return true;
    }

    public override void EndWork()
    {
        // Works on a copy, because Weaken writes to the dictionary during the loop.
        foreach (var monster in monsterList.Keys.Where(static one => one.Exists()).ToArray())
        {
            Weaken(monster, 0);
            monster.RemoveDebuffState(ActorDebuffState.eAtkDown);
        }
        monsterList.Clear();
        ShowIcon(ActorBuffState.eBleedingPlus, 0);
    }

    /// <summary>
    /// A forgotten monster gets nothing back in EndWork.
    /// </summary>
    public override void Forget(MonsterBase monster) => monsterList.Remove(monster);

    private void Weaken(MonsterBase monster, int loss)
    {
        int before = monsterList.GetValueOrDefault(monster);
        monsterList[monster] = loss;
        // A loss going from 2 to 4 adds -2 to dmgExtra; ending at 0 then adds 4.
        if (before != loss) monster.AttrMaxEnhance(new BaseAttribute { extAttr = new BaseExtAttribute { dmgExtra = before - loss } }, true);
    }
}
