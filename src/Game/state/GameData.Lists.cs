using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// What stands on the board that is shown. A side level has lists of its own.
public static partial class GameData
{
    public static SceneObject? curScene, currentBar, bossEntry;
    public static Portal? exitPortal;
    public static Vector2 entryVector;
    public static bool isSubSceneLocked, isCarnivalSceneShowed, isBossBattle, bossDied;

    public static List<MonsterBase> monsterList = [];

    /// <summary>The monsters in view.</summary>
    public static List<MonsterBase> visiableMonsterList = [];

    /// <summary>Ranged monsters that still hide.</summary>
    public static List<Monster> remoteMonsterList = [];
    public static List<MonsterType> monsterAppearList = [];
    public static List<MonsterBase> arenaMonsterList = [];
    public static List<Puppet> puppetList = [];
    public static List<MaskGrid> maskList = [];

    /// <summary>Covers that a click opens.</summary>
    public static List<MaskGrid> unblockGridList = [];

    /// <summary>Opened cells where something can be put.</summary>
    public static List<Vector2> usableGridList = [];
    public static List<Vector2> openedGridList = [];

    /// <summary>Those who take rounds, and the affixes that work in every event pass.</summary>
    public static List<Actor> autoList = [];
    public static List<AffixSkillBase> eventList = [];

    // The run.
    public static readonly List<AffixSkillBase> levelAutoWorkList = [];
    public static readonly List<RandomTask> randomTaskList = [];
    public static List<MonsterType> banAutoAttacRemotekMonsterList = [];
    public static List<PropAttribute>? propListInShop;
    public static ConquerType conquerInShop;
    public static bool usedPropBefore, isDiedByDropMode;
    public static bool hasKillAllMonsterBeforeLevel = true;
    public static int curLvlMonsterCount, curLvlKilledMonsterCount, killedMonsterCount, battleScores, userKeys;

    /// <summary>The floor on which somebody awaits the hero; 0 for none.</summary>
    public static int necAppearFloor;

    /// <summary>At the end of every <see cref="ClearByLevel"/>.</summary>
    public static event Action? onClearByLevel;

    public static void AddUsableGrid(Vector2 cell) => AddOnce(usableGridList, cell);

    public static void AddOpenedGrid(Vector2 cell) => AddOnce(openedGridList, cell);

    public static void FirstEnterScene() => hasKillAllMonsterBeforeLevel = true;

    private static void AddOnce(List<Vector2> list, Vector2 cell)
    {
        if (!list.Contains(cell)) list.Add(cell);
    }
}
