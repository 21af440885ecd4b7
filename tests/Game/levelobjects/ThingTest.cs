using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>A floor with a living hero, on whose cells a test puts what it wants.</summary>
public abstract class ThingTest : DungeonTest
{
    protected ThingTest()
    {
        GameData.ResetAllData();
        DataStatistics.Reset();
        (Chance.Rules, Chance.Looks) = (new Chance(7), new Chance(7));
        Dungeon.Enter(12);
        World.Run(2);
        foreach (var kind in GameData.auxiliaryBaseMap!.Values) kind.isShowed = true;
        Clear();
        Hero.ForceRestoreAllHp();
    }

    protected static Hero Hero => Hero.GetCurHero()!;

    /// <summary>In the middle of the board, away from the edges.</summary>
    protected static Vector2 Middle => new(2, 3);

    protected static T Panel<T>(string path) where T : QVXPanel => QVXPanel.GetPanel<T>(path)!;

    /// <summary>No dialog and no monster stands in the way.</summary>
    protected static void Clear()
    {
        CommonTooltipPanelBase.ClearList();
        foreach (var monster in GameData.monsterList) monster.Owner.SetActive(false);
        GameData.visiableMonsterList.Clear();
        foreach (var cover in GameData.maskList) cover.RemoveBindObject();
    }

    protected static T Put<T>(AuxiliaryType type) where T : AuxiliaryBase
    {
        var made = (T)InteractivePool.GenerateAuxiliary(Middle, type, true)!;
        World.Run(0.1f);
        return made;
    }

    /// <summary>An ordinary monster that stands there, with some armor.</summary>
    protected static Monster Stand(Vector2 cell, int armor = 0)
    {
        var monster = MonsterFactory.GenerateMonsterInst((int)MonsterType.eCannibal, GridBase.GetPositionInGameScene((int)cell.X, (int)cell.Y));
        monster.affixList.Clear();
        foreach (var other in GameData.visiableMonsterList) other.RemoveAllAffix(); // or it strengthens the new one
        World.Frame();
        monster.curArmor = armor;
        return monster;
    }
}
