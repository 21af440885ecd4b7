/*
 * Fills a floor in a fixed order, since FreeCells gives each generator only what is still free.
 * DoWork first clears what the last floor left, then settles the special scene, because monsters
 * and elements both ask for it. After the monsters come elements, interactives, props, traders and
 * conquers; a boss floor stops after its monsters. Without a sceneAttr nothing is done.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Fills a floor. Each generator sees the cells that the earlier ones have left.</summary>
public static partial class DMSystem
{
    private const int LastTunedFloor = 48;

    public static void DoWork()
    {
        if (GameData.sceneAttr is null) return;
        debugStr = "";
        genKeys = 0;
        PropPool.Reset();
        SpecialSceneManager.curSpecialScene = null;
        if (!GameData.isBossBattle) Log.Info($"special level =>{GameData.GetCurrentLevel()}");
        // A sinking floor begins only in eDownthrow, and only when PreGenerate has returned false.
        if (!GameData.isBossBattle && !SpecialSceneManager.PreGenerate(false) && GameData.gameMode == GameMode.eDownthrow) new DisappearinglScene().Begin();
        GenerateMonsters();
        // Counted before the boss return, so that a boss floor has its count too.
        GameData.curLvlMonsterCount = GameData.monsterList.Count;
        if (GameData.isBossBattle) return;
        GenerateElements(GameData.sceneAttr);
        InteractivePreGenerate();
        PropPreGenerate();
        NpcManager.PreGenerate();
        ConquerManager.PreGenerate();
    }

    public static void InteractivePreGenerate()
    {
        InteractivePool.InitInteractivePool();
        foreach (var cell in FreeCells()) InteractivePool.PreGenerate(cell);
    }

    private static void PropPreGenerate()
    {
        // The cell is not passed on: the free cells only set the number of calls.
        foreach (var _ in FreeCells()) PropPool.CheckProp(false);
    }

    private static void GenerateMonsters()
    {
        if (SpecialSceneManager.IsMonsterRoom())
        {
            MonsterFactory.GenerateSpecialSceneMonster();
            return;
        }
        // Floor 48 is read as it is; floor 60 draws one from 1 to 48. The normal mode below reads
        // its own floor in any case.
        int level = GameData.GetCurrentLevel(), tuned = level <= LastTunedFloor ? level : Chance.Rules.Range(1, LastTunedFloor + 1);
        if (GameData.gameMode == GameMode.eDownthrow) MonsterDistributionDownthrowAttribute.GetByLevel(tuned);
        else if (GameData.gameMode == GameMode.eInfinite) MonsterDistributionInfiniteAttribute.GetByLevel(tuned);
        else MonsterDistributionNormalAttribute.GetByLevel(level);
        MonsterFactory.GenerateMonsters();
    }

    private static void GenerateElements(SceneAttribute floor)
    {
        // A special scene rules out a side level. genKeys can reach 2, one from here and one from
        // keyProb, so GenerateKey comes last, when the number is settled.
        if (SpecialSceneManager.curSpecialScene is null && SubSceneManager.PreGenerate())
        {
            GameData.isSubSceneLocked = true;
            genKeys++;
        }
        if (CommonUtils.CheckRate(floor.keyProb))
        {
            genKeys++;
            if (GameData.exitPortal.Exists()) GameData.exitPortal.isLocked = true;
        }
        GameMacro.manaDropRate = floor.manaDropProb;
        GameData.hint = HintAttribute.GetByLevel(GameData.IsPreBossScene() ? HintAttribute.BeforeBoss : GameData.GetCurrentLevel());
        if (GameData.hint != null) ElementsFactory.GenerateHint(GameData.hint);
        if (GameData.gameMode == GameMode.eNormal) ElementsFactory.GenerateRandomEvent(false);
        ElementsFactory.GenerateGod(floor.godProb, false);
        ElementsFactory.GenerateKey();
    }

    private static List<System.Numerics.Vector2> FreeCells() => GridBase.GetUsableGridListForType(GridOccupancyType.eOccupancyAlone);
}
