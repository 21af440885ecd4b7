using Gorvath.Engine;

namespace Gorvath;

// What stands on the board that is shown. A side level has lists of its own.
public static partial class GameData
{
    public static SceneObject? curScene, currentBar, bossEntry;
    public static Portal? exitPortal;
    public static bool isSubSceneLocked, isCarnivalSceneShowed, isBossBattle, bossDied;

    public static List<MonsterBase> monsterList = [];

    /// <summary>The monsters in view.</summary>
    public static List<MonsterBase> visiableMonsterList = [];

    /// <summary>Ranged monsters that still hide.</summary>
    public static List<Monster> remoteMonsterList = [];
    public static List<MonsterType> monsterAppearList = [];
    public static List<MonsterBase> arenaMonsterList = [];
    public static List<Puppet> puppetList = [];

    /// <summary>Those who take rounds, and the affixes that work in every event pass.</summary>
    public static List<Actor> autoList = [];
    public static List<AffixSkillBase> eventList = [];

    // What belongs to the run.
    public static readonly List<LevelLoadAffixBase> levelAutoWorkList = [];
    public static readonly List<RandomTask> randomTaskList = [];
    public static List<MonsterType> banAutoAttacRemotekMonsterList = [];
    public static List<PropAttribute>? propListInShop;
    public static ConquerType conquerInShop;
    public static bool usedPropBefore, isDiedByDropMode;
    public static bool hasKillAllMonsterBeforeLevel = true;
    public static int curLvlMonsterCount, curLvlKilledMonsterCount, killedMonsterCount, battleScores, userKeys;

    /// <summary>From this floor on the writer of the old diary awaits the hero; 0 for not at all.</summary>
    public static int necAppearFloor;

    public static void FirstEnterScene() => hasKillAllMonsterBeforeLevel = true;
}
