/*
 * Answers questions about monsters: loaded tables, floor factors, elite affixes and the monster
 * book. The load methods have an order: GetMonsterAffixMap fills the map that GetMonsterBaseMap
 * needs for bound affixes, and GetEliteMonsterBaseTable copies its monsters out of the base map.
 * Each loads only while its GameData field is null, so a reload needs the field cleared first. For
 * an elite's affixes, GetEliteAffixByRandom filters the floor's candidates by the monster's own
 * affixes and range, then draws.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Everything the game asks about monsters.</summary>
public static class MonsterDatabase
{
    private const int LastFactorFloor = 99;
    private const int AffixOnlyForCloseMonsters = 1;

    private static readonly TableCache<Dictionary<int, int>> ExpByLevel = new(static () =>
    {
        var reader = DbManagerEx.GetInstance().ReadFullTable("monster_exp_templete");
        // The first row of a level wins: with 10 and then 12 for level 5, the answer is 10.
        var exp = new Dictionary<int, int>();
        while (reader.Read()) exp.TryAdd(reader.Int("level"), reader.Int("give_exp"));
        return exp;
    });

    public static bool GetMonsterAffixMap()
    {
        GameData.monsterAffixMap ??= MonsterAffixTemplete.GetAffixMap();
        return true;
    }

    public static bool GetMonsterBaseMap()
    {
        GameData.monsterBaseMap ??= MonsterAttrClone.GetMonsterMap();
        return true;
    }

    public static bool GetEliteMonsterBaseTable()
    {
        // The key is the base monster's id, which InitEliteMonster leaves on the copy; two elites
        // from one base would make ToDictionary throw.
        GameData.eliteMonsterBaseMap ??= EliteMonsterAttrClone.GetEliteMonsterList(true).ToDictionary(static monster => monster.id);
        return true;
    }

    public static bool GetBossMonsterBaseTable()
    {
        // These rows do not go through Prepare, so they have neither bound affixes nor translated
        // texts, unlike those of GetBossMonstersByFloor.
        GameData.bossMonsterBaseMap ??= (BossMonsterAttrClone.GetAllDataFromDb() ?? []).ToDictionary(static boss => boss.id);
        return true;
    }

    public static MonsterAttrClone GetMonsterById(int id, bool isCorrected) => MonsterAttrClone.GetMonsterById(id, isCorrected);

    public static List<MonsterAttrClone>? GetSubMonsterByType(MonsterType type) => MonsterAttrClone.GetAllMonsterListByType(type);

    public static List<MonsterAttrClone> GetEliteMonstersByFloor(int index) => EliteMonsterAttrClone.GetEliteMonsterListByFloor(index);

    public static List<BossMonsterAttrClone>? GetBossMonstersByFloor(int index) => BossMonsterAttrClone.GetMonsterListByFloor(index);

    /// <summary>Outside normal runs every floor from 99 on has the factors of floor 99.</summary>
    public static SceneMonsterAttribute? GetSceneMonsterAttrByLvel(int level, GameMode gameMode) => gameMode switch
    {
        GameMode.eNormal => SceneMosnterNormalTemplete.GetByFloor(level),
        GameMode.eInfinite => SceneMosnterInfiniteTemplete.GetByFloor(Math.Min(level, LastFactorFloor)),
        GameMode.eDownthrow => SceneMosnterDownthrowTemplete.GetByFloor(Math.Min(level, LastFactorFloor)),
        _ => null,
    };

    /// <summary>0 for a level without a row.</summary>
    public static int GetMonsterGiveExpByLevel(int level) => ExpByLevel.Value.GetValueOrDefault(level);

    /// <summary>Different elite affixes for a monster, out of those that the floor and its own affixes allow.</summary>
    public static List<MonsterAffixAttribute> GetEliteAffixByRandom(MonsterAttrClone monster, int count)
    {
        int floor = GameData.GetCurrentLevel();
        var candidates = GameData.gameMode switch
        {
            GameMode.eNormal => MonsterEliteAffixDistributionNormalAttribute.GetByFloor(floor),
            GameMode.eInfinite => MonsterEliteAffixDistributionInfiniteAttribute.GetByFloor(floor),
            GameMode.eDownthrow => MonsterEliteAffixDistributionDownthrowAttribute.GetByFloor(floor),
            _ => [],
        };
        // The argument is a list of affix ids, whatever the method's name says; the result holds
        // the elite affix ids to leave out.
        var excluded = MonsterEliteAffixExcludeAttribute.GetExcludeListByMonsterId(monster.affixList.ConvertAll(static affix => affix.id));
        if (monster.rangeMode == AttackRange.eRemote) excluded.Add(AffixOnlyForCloseMonsters);
        candidates.RemoveAll(affix => excluded.Contains(affix.id));
        // Too few candidates are returned whole: for a count of 5 and 3 candidates the caller gets
        // 3.
        if (count >= candidates.Count) return candidates;
        var drawn = new List<MonsterAffixAttribute>();
        while (drawn.Count < count)
        {
            int index = Chance.Rules.Range(0, candidates.Count);
            drawn.Add(candidates[index]);
            // Removing the drawn affix keeps it from coming up twice and lowers the bound of the
            // next draw.
            candidates.RemoveAt(index);
        }
        return drawn;
    }

    /// <summary>The elite powers that are too much beside an ordinary one, whoever has given it.</summary>
    public static List<MonsterAffixType> GetRivals(MonsterAffixAttribute power) =>
        MonsterEliteAffixExcludeAttribute.GetExcludeListByMonsterId([power.id]).ConvertAll(static id => EliteMonsterAffixTemplete.GetDataById(id)!.type);

    /// <summary>
    /// Relies on GetWhere giving null, not an empty list, when no row matches.
    /// </summary>
    public static bool CheckInMonsterBook(int id) => MonsterBookAttribute.GetWhere("monster_id", id) != null;

    /// <summary>
    /// Names only monsterId for the insert and does not look for an existing entry;
    /// CheckInMonsterBook answers that.
    /// </summary>
    public static bool AddToMonsterBook(int id) => new MonsterBookAttribute { monsterId = id }.InsertDataToDb([nameof(MonsterBookAttribute.monsterId)]);

    public static List<int> GetMonsterBookList() => MonsterBookAttribute.GetAllDataFromDb()?.ConvertAll(static row => row.monsterId) ?? [];

    public static void ResetMonsterBook() => MonsterBookAttribute.DeleteAllFromDb();
}
