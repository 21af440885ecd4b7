/*
 * Checks how monsters are built from their rows: stats by difficulty, growth by floor, the choice
 * of elite affixes and the report of a broken binding. The tests fill the tables first; those that
 * need the base monsters then load them with MonsterDatabase.GetMonsterBaseMap. The present floor,
 * difficulty and scene factors are shared state in GameData and must be set before a monster is
 * asked for.
 */
namespace Gorvath.Tests;

public sealed class MonsterRowTests : RowsTest
{
    private const int Rat = 1;

    /// <summary>
    /// Runs before each test, as xUnit makes a new instance for each. The tables start without
    /// rows, and a test adds only what it is about.
    /// </summary>
    public MonsterRowTests()
    {
        Table<MonsterAffixTemplete>();
        Table<MonsterAffixBindTemplete>();
        Table<MonsterSkillAttribute>();
    }

    [Fact]
    public void A_monster_has_the_stats_of_the_present_difficulty_or_else_its_own()
    {
        Table(new MonsterAttrClone { id = Rat, actorName = "name", hp = 4, armor = 1 });
        Table(new MonsterGroupAttrClone { mainId = Rat, sceneMode = SceneMode.eHell, hp = 9, armor = 3 });
        GameData.sceneMode = SceneMode.eHell;
        MonsterDatabase.GetMonsterBaseMap();
        // The difficulty is looked up when a monster is asked for, not when the map is loaded:
        // after the switch below the same map gives 4 and 1.
        Assert.Equal((9, 3), Stats());
        GameData.sceneMode = SceneMode.eNormal;
        Assert.Equal((4, 1), Stats());
        Assert.Equal("Name", MonsterDatabase.GetMonsterById(Rat, false).actorName);

        static (float, float) Stats()
        {
            var monster = MonsterDatabase.GetMonsterById(Rat, false);
            return (monster.hp, monster.armor);
        }
    }

    /// <summary>
    /// A row's stats are multiplied by the factors of the floor: 4 * 10 = 40 life. Past floor 100
    /// each floor adds 2 more to life and damage, so floor 150 gives 4 * 20 + 50 * 2 = 180 life and
    /// 0 * 5 + 100 = 100 damage. Damage that comes out as 0 is raised to 1.
    /// </summary>
    [Theory]
    [InlineData(GameMode.eNormal, 7, 1, 40, 3)]
    [InlineData(GameMode.eInfinite, 100, 1, 80, 5)] // the factors of floor 99, and nothing on top
    [InlineData(GameMode.eInfinite, 101, 1, 82, 7)]
    [InlineData(GameMode.eInfinite, 150, 0, 180, 100)]
    [InlineData(GameMode.eNormal, 7, 0, 40, 1)] // nobody strikes for nothing
    public void Monsters_grow_with_the_floor(GameMode mode, int floor, int ownDamage, int hp, int damage)
    {
        Table(new MonsterAttrClone { id = Rat, actorName = "name", hp = 4, damage = ownDamage });
        Table<MonsterGroupAttrClone>();
        Sql("CREATE TABLE monster_scene_templete (id INTEGER PRIMARY KEY, scene_floor INTEGER, hp INTEGER, damage INTEGER, armor INTEGER)");
        Sql("CREATE TABLE monster_scene_templete_infinite (id INTEGER PRIMARY KEY, scene_floor INTEGER, hp INTEGER, damage INTEGER, armor INTEGER)");
        Sql("INSERT INTO monster_scene_templete VALUES (1, 7, 10, 3, 1)");
        Sql("INSERT INTO monster_scene_templete_infinite VALUES (1, 99, 20, 5, 1)");
        MonsterDatabase.GetMonsterBaseMap();
        GameData.SetCurrentLevel(floor);
        // The factors must be in place before the monster is fetched; the true below asks for them
        // to be applied.
        GameData.sceneMonsterAttr = MonsterDatabase.GetSceneMonsterAttrByLvel(floor, mode);
        var monster = MonsterDatabase.GetMonsterById(Rat, true);
        Assert.Equal((hp, damage), ((int)monster.hp, (int)monster.damage));
    }

    [Theory]
    [InlineData(AttackRange.eClose, 0, "1 2 3")]
    [InlineData(AttackRange.eRemote, 0, "2 3")] // it could hold every cover shut out of reach
    [InlineData(AttackRange.eRemote, 7, "3")]
    [InlineData(AttackRange.eClose, 8, "")]
    public void An_elite_gets_no_affix_that_does_not_fit(AttackRange range, int ownAffix, string expected)
    {
        Table([.. Enumerable.Range(1, 3).Select(static id => new EliteMonsterAffixTemplete { id = id, affixName = "name", affixDetail = "detail" })]);
        Sql("CREATE TABLE monster_elite_affix_distribution_templete " +
            "(id INTEGER PRIMARY KEY, affix_id INTEGER, floor_min INTEGER, floor_max INTEGER, scene_mode TEXT)");
        // Floor 20 still belongs to the first three rows, as the upper bound counts. The fourth
        // row begins at 21 and adds nothing here.
        Sql("INSERT INTO monster_elite_affix_distribution_templete " +
            "VALUES (1, 1, 1, 20, 'eHell'), (2, 2, 1, 20, 'eHell'), (3, 3, 1, 20, 'eHell'), (4, 3, 21, 25, 'eHell')");
        (int Own, int Elite)[] excluded = [(7, 2), (8, 1), (8, 2), (8, 3)];
        Table([.. excluded.Select(static pair => new MonsterEliteAffixExcludeAttribute
        {
            id = pair.Own * 10 + pair.Elite, normalAffixId = pair.Own, eliteAffixId = pair.Elite,
        })]);
        GameData.SetCurrentLevel(20);
        var monster = new MonsterAttrClone { rangeMode = range, affixList = [new MonsterAffixAttribute { id = ownAffix }] };
        // Asking for 9, more than there are, yields what fits and no repeats.
        Assert.Equal(expected, string.Join(' ', MonsterDatabase.GetEliteAffixByRandom(monster, 9).Select(static affix => affix.id)));
        // Without RemoveEmptyEntries the empty text would count as one affix instead of none.
        int fits = expected.Split(' ', StringSplitOptions.RemoveEmptyEntries).Length;
        Assert.Equal(Math.Min(fits, 2), MonsterDatabase.GetEliteAffixByRandom(monster, 2).DistinctBy(static affix => affix.id).Count());
    }

    [Fact]
    public void A_binding_to_no_affix_is_told_with_its_place()
    {
        Table(new MonsterAttrClone { id = Rat, actorName = "name" });
        Table<MonsterGroupAttrClone>();
        new MonsterAffixBindTemplete { monsterId = Rat, affixId = 77, levelType = MonsterLevelType.eNormal }.InsertDataToDb();
        MonsterDatabase.GetMonsterAffixMap();
        var error = Assert.Throws<DbException>(() => MonsterDatabase.GetMonsterBaseMap());
        // The message must lead to the row: table, row id, column and the value that points
        // nowhere.
        Assert.All(["monster_affix", "id 1", "affix_id", "77"], part => Assert.Contains(part, error.Message));
        // A load that fails leaves no half-filled map behind.
        Assert.Null(GameData.monsterBaseMap);
    }
}
