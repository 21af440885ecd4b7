using Gorvath.Engine;

namespace Gorvath;

/// <summary>A monster that calls a child each round, from the second one on, three at most. They leave the hero a cell to stand on.</summary>
public sealed class MakeMonstersAffix : RoundAffixBase
{
    private const int maxCount = 3, Child = 39; // a row of the monster table
    private int curCount;
    private bool isDelay = true;

    public override bool AutoWork()
    {
        if (!isDelay && !isSuspend && curCount < maxCount && GameData.usableGridList.Count > 1) Call(Chance.Rules.Pick(GameData.usableGridList));
        isDelay = false;
        return true;
    }

    private void Call(System.Numerics.Vector2 cell)
    {
        GameData.usableGridList.Remove(cell);
        MonsterFactory.GenerateMonsterInst(Child, MaskGrid.Det2Pos((int)cell.X, (int)cell.Y));
        curCount++;
        if (GameData.curSceneType == SceneType.eMain) GameData.curLvlMonsterCount++;
        else SubSceneManager.subSceneMonsterCount++;
    }
}
