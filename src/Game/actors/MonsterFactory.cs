/*
 * Draws the rows from which the monsters of a floor, side level, arena or special room are made.
 * The methods that fill a board call Prepare before they draw; it sorts the kinds into close and
 * remote ones and resets the counters. The copies they collect go to GenerateMonsterInst, which
 * places them. A copy gets level and drops in MakeMonster and, for an elite, passes through
 * InitEliteMonster after that. Lists and counters are static and last until the next Prepare, so
 * later single draws go on from them.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Chooses the monsters of a board. MonsterFactory.Placing.cs puts them on their cells.</summary>
public static partial class MonsterFactory
{
    /// <summary>
    /// Below this level KeepSkills leaves skills to the first caster alone.
    /// </summary>
    private const int FirstFloorOfMany = 6;

    // The kinds of the present board. Their rows are shared: whoever is drawn is a copy.
    private static readonly List<MonsterAttrClone> closeMonsterList = [], remoteMonsterList = [];

    /// <summary>How many of each close kind there are; a kind with too many is drawn no more.</summary>
    private static readonly List<int> curMaxCountList = [];
    /// <summary>
    /// The first is the number of close kinds dealt in the opening pass; it is also the index of
    /// the next one and equals the length of curMaxCountList. The second is the limit for each
    /// kind, fixed by Prepare.
    /// </summary>
    private static int curCloseMonsterCounts, curMaxCount;

    /// <summary>Monsters with skills, so far.</summary>
    private static int casters;

    private static SceneMonsterAttribute Floor => GameData.sceneMonsterAttr!;

    /// <summary>The monsters of an ordinary floor, or the boss.</summary>
    public static void GenerateMonsters()
    {
        int count = Between(Floor.minAppear, Floor.maxAppear);
        // With 12 monsters and 3 close kinds the limit is 12 / 4 = 3. This runs before a boss too,
        // so the kinds and the caster count are fresh there as well.
        Prepare(GameData.curLvlMonsterBaseMap.Values, kinds => count / (kinds + 1));
        if (GameData.isBossBattle)
        {
            GenerateBoss();
            return;
        }
        var floor = GameData.sceneAttr!;
        var named = EliteMonsterAttrClone.GetEliteMonsterListByFloor(floor.floor).SelectMany(static row => Enumerable.Repeat(row, row.appearNums)).ToList();
        // Repeat yields the same row several times, hence a copy for each. These elites come on
        // top of count, yet they use up the limits for elites and remotes.
        var result = named.ConvertAll(static row => InitEliteMonster(MakeMonster(row.DeepClone<MonsterAttrClone>())));
        int elites = named.Count, remotes = named.Count(static row => row.rangeMode == AttackRange.eRemote);
        // With rates of 0.1 for elites and 0.2 for remotes, a roll up to 0.7 is common, up to 0.8
        // elite, and above that remote, or close when the remotes are used up.
        float common = 1 - floor.eliteMonsterRate - floor.remoteMonsterRate;
        for (; count > 0; count--)
        {
            float roll = Chance.Rules.Fraction();
            bool hasRemotes = remoteMonsterList.Count > 0 && remotes < floor.maxRemoteMonster;
            if (roll <= common) result.Add(GenerateCloseMonster(false));
            else if (roll <= common + floor.eliteMonsterRate)
            {
                // The && binds before the ||: with no close kind the draw has to be remote,
                // whatever the limits say. Otherwise it is an even chance while both limits have
                // room.
                bool isRemote = hasRemotes && elites < floor.maxEliteMonster && Chance.Rules.Fraction() < 0.5f || closeMonsterList.Count == 0;
                if (isRemote) remotes++;
                // Draw leaves the counts of the close kinds alone. Past the elite limit the
                // monster stays an ordinary one.
                var monster = Draw(isRemote ? remoteMonsterList : closeMonsterList);
                if (elites < floor.maxEliteMonster)
                {
                    InitEliteMonster(monster);
                    elites++;
                }
                result.Add(monster);
            }
            else if (hasRemotes)
            {
                result.Add(GenerateRemoteMonster());
                remotes++;
            }
            else result.Add(GenerateCloseMonster(false));
        }
        GenerateMonsterInst(result, true);
    }

    /// <summary>A side level, or the arena; answers how many there are.</summary>
    public static int GenerateSubSceneMonsters(bool isArena)
    {
        if (GameData.isBossBattle) return 0;
        var arena = SubSceneManager.arenaAttr;
        int commons = isArena ? arena!.maxCommonMonster : Floor.maxAppear / 2;
        int elites = isArena ? Between(1, arena!.maxEliteMonster) : Between(1, 2);
        // With 4 commons and 3 close kinds the limit is 4 / 3 + 1 = 2.
        Prepare(isArena ? arena!.monsterList! : GameData.curLvlMonsterBaseMap.Values, kinds => commons / kinds + 1);
        var floor = GameData.sceneAttr!;
        var result = new List<MonsterAttrClone>();
        int remotes = 0;
        for (; commons > 0; commons--)
        {
            // The elite share counts as remote here, since elites are added apart: rates of 0.1
            // and 0.2 make 0.3.
            bool isRemote = Chance.Rules.Fraction() > 1 - floor.eliteMonsterRate - floor.remoteMonsterRate
                && remoteMonsterList.Count > 0 && remotes < floor.maxRemoteMonster;
            if (isRemote) remotes++;
            result.Add(isRemote ? GenerateRemoteMonster() : GenerateCloseMonster(false));
        }
        for (; elites > 0; elites--)
        {
            bool isClose = remoteMonsterList.Count == 0 || Chance.Rules.Fraction() > 0.5f;
            result.Add(InitEliteMonster(isClose ? GenerateCloseMonster(false) : GenerateRemoteMonster()));
        }
        // In the arena no cover is sought, so its monsters are active at once.
        GenerateMonsterInst(result, !isArena);
        return result.Count;
    }

    /// <summary>A room of one kind, with one elite at most.</summary>
    public static void GenerateSpecialSceneMonster()
    {
        if (SpecialSceneManager.curSpecialScene is not { } room) return;
        Prepare(GameData.curLvlMonsterBaseMap.Values, static _ => 1);
        var result = new List<MonsterAttrClone>();
        bool hasElite = false;
        for (int i = 0; i < room.maxNum && closeMonsterList.Count + remoteMonsterList.Count > 0; i++)
        {
            // A single remote kind is enough to make the whole room remote. The forced close draw
            // keeps kinds from being counted and dropped.
            var monster = remoteMonsterList.Count > 0 ? GenerateRemoteMonster() : GenerateCloseMonster(true);
            if (!hasElite && CommonUtils.CheckRate(room.eliteRate))
            {
                InitEliteMonster(monster);
                hasElite = true;
            }
            result.Add(monster);
        }
        GenerateMonsterInst(result, true);
    }

    /// <summary>First one of each kind, then at random.</summary>
    private static MonsterAttrClone GenerateCloseMonster(bool isForce)
    {
        if (closeMonsterList.Count == 0) return GenerateRemoteMonster();
        // The opening pass goes in list order. Each kind enters its count of 1 at its own index,
        // which keeps the two lists parallel.
        if (curCloseMonsterCounts < closeMonsterList.Count)
        {
            curMaxCountList.Add(1);
            return MakeMonster(closeMonsterList[curCloseMonsterCounts++].DeepClone<MonsterAttrClone>());
        }
        int index = Chance.Rules.Range(0, closeMonsterList.Count);
        var kind = closeMonsterList[index];
        // With a limit of 2, the third monster of a kind is still made, but the kind then leaves
        // the list. The last two kinds stay whatever their counts; a forced draw is not counted.
        if (!isForce && ++curMaxCountList[index] > curMaxCount && closeMonsterList.Count > 2)
        {
            // Both lists lose the same index, or the counts would belong to other kinds; the
            // counter follows their length.
            closeMonsterList.RemoveAt(index);
            curMaxCountList.RemoveAt(index);
            curCloseMonsterCounts--;
        }
        return MakeMonster(kind.DeepClone<MonsterAttrClone>());
    }

    private static MonsterAttrClone GenerateRemoteMonster() => Draw(remoteMonsterList);

    /// <summary>
    /// The copy is needed because MakeMonster and InitEliteMonster write to the row they are given.
    /// </summary>
    private static MonsterAttrClone Draw(List<MonsterAttrClone> kinds) => MakeMonster(Chance.Rules.Pick(kinds).DeepClone<MonsterAttrClone>());

    /// <summary>Level, experience and drops, by the floor.</summary>
    private static MonsterAttrClone MakeMonster(MonsterAttrClone monster)
    {
        monster.level = Between(Floor.minLvl, Floor.maxLvl);
        // Needs the level set above. Halves go to the even number: 15 * 1.5 = 22.5 gives 22.
        monster.giveExp = MathF.Round(MonsterDatabase.GetMonsterGiveExpByLevel(monster.level) * monster.giveExpMulti);
        if (monster.tcId == 0) monster.tcId = Floor.tcId;
        KeepSkills(monster);
        return monster;
    }

    /// <summary>What it has learned by this floor. On the first ones a single monster casts anything.</summary>
    private static void KeepSkills(MonsterAttrClone monster)
    {
        int level = GameData.GetCurrentLevel();
        monster.skillList.RemoveAll(skill => skill is MonsterActiveSkillAttribute row && row.minFloor > level);
        // Skills of later floors are gone by now, so a monster left with none does not use up the
        // single place. The counter rises on every floor, as the level is tested last.
        if (monster.skillList.Count > 0 && casters++ > 0 && level < FirstFloorOfMany) monster.skillList.Clear();
    }

    private static MonsterAttrClone InitEliteMonster(MonsterAttrClone monster)
    {
        // Changes the row in place, after MakeMonster has rounded: 22 experience become 66. The
        // elite tcId of the floor replaces even one of the monster's own.
        monster.hp *= 2;
        monster.damage *= 2;
        monster.giveExp *= 3;
        if (Chance.Rules.Fraction() <= 0.5f) monster.tokenCoins = Between(Floor.minTokenCoins, Floor.maxTokenCoins);
        monster.monsterLvlType = MonsterLevelType.eElite;
        if (Floor.eliteTcId != 0) monster.tcId = Floor.eliteTcId;
        monster.affixList.AddRange(MonsterDatabase.GetEliteAffixByRandom(monster, 1).Take(1));
        return monster;
    }

    private static void Prepare(IEnumerable<MonsterAttrClone> rows, Func<int, int> mostOfAKind)
    {
        closeMonsterList.Clear();
        remoteMonsterList.Clear();
        curMaxCountList.Clear();
        curCloseMonsterCounts = casters = 0;
        foreach (var row in rows)
        {
            if (row.rangeMode == AttackRange.eRemote) remoteMonsterList.Add(row);
            else if (row.rangeMode == AttackRange.eClose) closeMonsterList.Add(row);
        }
        // Asked only when there is a close kind, because the limit may be a division by their
        // number.
        curMaxCount = closeMonsterList.Count == 0 ? 1 : mostOfAKind(closeMonsterList.Count);
    }

    /// <summary>
    /// Both ends are included; Range stops before its upper bound, as its use for list indices
    /// shows.
    /// </summary>
    private static int Between(int from, int to) => Chance.Rules.Range(from, to + 1);
}
