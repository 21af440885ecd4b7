/*
 * Answers questions about cells, skulls, visible monsters and affixes. Cells are vectors with the
 * row in X and the column in Y. The skull map exists only after InitSkull; until then, setting and
 * resetting do nothing and the count is 0. Monster queries filter visiableMonsterList, whereas the
 * search for thieves goes through eventList and returns the owner of a matching affix.
 */
using System.Numerics;

namespace Gorvath;

// Questions about the board that is shown. Lists are new ones.
public static partial class GameData
{
    /// <summary>Where monsters have died; null before there is a board.</summary>
    public static bool[,]? skullInfo;

    /// <summary>The cells beside one: right, down, left, up.</summary>
    public static List<Vector2> GetCrossNeighborsAroundPosition(Vector2 pos)
    {
        // Neighbors off the grid are left out, so a corner cell gives 2 and an edge cell 3.
        var list = new List<Vector2>(4);
        for (int i = 0; i < 4; i++)
        {
            int row = (int)pos.X + GameMacro.neighborsCross[i, 0], col = (int)pos.Y + GameMacro.neighborsCross[i, 1];
            if (GridWork.IsInGrid(row, col)) list.Add(new Vector2(row, col));
        }
        return list;
    }

    /// <summary>Steps from cell to cell.</summary>
    public static int GetDistanceBetween(Vector2 a, Vector2 b) => Math.Abs((int)a.X - (int)b.X) + Math.Abs((int)a.Y - (int)b.Y);

    /// <summary>
    /// Makes a new map without skulls, sized by the grid's rows and columns at the time of the
    /// call.
    /// </summary>
    public static void InitSkull() => skullInfo = new bool[GameMacro.gridRows, GameMacro.gridCols];

    public static void ResetSkull()
    {
        // Empties the map in place and keeps its size; after a change of the grid's size,
        // InitSkull is needed instead.
        if (skullInfo != null) Array.Clear(skullInfo);
    }

    /// <summary>
    /// The cell must lie on the board, as an index outside the array throws.
    /// </summary>
    public static void SetSkull(Vector2 pos, bool state)
    {
        if (skullInfo != null) skullInfo[(int)pos.X, (int)pos.Y] = state;
    }

    /// <summary>
    /// A two-dimensional array has no generic enumerator, so Cast first turns it into one flat row
    /// of values.
    /// </summary>
    public static int GetSkullCount() => skullInfo?.Cast<bool>().Count(static skull => skull) ?? 0;

    /// <summary>Stone can't be aimed at.</summary>
    public static List<Monster> GetAvailableMonsterList() => [.. visiableMonsterList.OfType<Monster>().Where(static monster => !IsStone(monster))];

    /// <summary>
    /// Counts stone monsters of whatever class, while GetAvailableMonsterList keeps only Monster;
    /// the two need not add up to the visible total.
    /// </summary>
    public static int GetPetrochemicalMonsterCount() => visiableMonsterList.Count(IsStone);

    public static MonsterBase? GetBossMonster() => visiableMonsterList.Find(static monster => monster.monsterLvlType == MonsterLevelType.eBoss);

    /// <summary>
    /// Null if the affix map isn't loaded or holds no affix of this type.
    /// </summary>
    public static MonsterAffixAttribute? GetAffixByType(MonsterAffixType type) => monsterAffixMap?.Values.FirstOrDefault(affix => affix.type == type);

    // Monsters that steal what the hero would regain.
    public static Monster? FindHpRestoreLockMonster() => FindThief<HpRestoreLockAffix>(null);

    /// <summary>
    /// A monster passed as other is left out of the search; null leaves out nobody.
    /// </summary>
    public static Monster? FindMpRestoreLockMonster(MonsterBase? other) => FindThief<MpRestoreLockAffix>(other);

    public static Monster? FindMbRestoreLockMonster(MonsterBase? other) => FindThief<MbRestoreLockAffix>(other);

    /// <summary>
    /// The first match in list order wins, and a thief turned to stone doesn't count. The result is
    /// null if no affix matches or its owner is not a Monster.
    /// </summary>
    private static Monster? FindThief<T>(MonsterBase? other) where T : AffixSkillBase =>
        eventList.OfType<T>().FirstOrDefault(affix => !IsStone(affix.owner) && affix.owner != other)?.owner as Monster;

    private static bool IsStone(Actor actor) => actor.IsHasDebuffState(ActorDebuffState.ePetrochemical);
}
