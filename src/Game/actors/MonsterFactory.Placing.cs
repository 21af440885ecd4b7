/*
 * Turns monster rows into objects on the board and enters them in the lists of GameData. A batch
 * takes its cells one by one from FindCell; GenerateMonsterByPosition then has Make build each
 * monster and, if asked, binds it to the cover of its cell. A monster called during the fight goes
 * straight to Make and is active at once. A boss is built apart and stays inactive until its row,
 * cell and lists are settled.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

public static partial class MonsterFactory
{
    /// <summary>A monster that somebody calls during the fight.</summary>
    public static Monster GenerateMonsterInst(int id, Vector2 pos)
    {
        // MakeMonster gives it the level, experience and drops of the present floor. It also
        // counts among the casters: below level 6 it loses its skills if another monster with
        // skills was made since the last Prepare.
        var monster = GenerateMonsterInst(MakeMonster(MonsterAttrClone.GetMonsterById(id, true)), pos, MonsterSizeType.eNormal);
        if (!GameData.visiableMonsterList.Contains(monster)) GameData.visiableMonsterList.Add(monster);
        return monster;
    }

    /// <summary>Any kind of this board; null when it has none. Nobody calls one so yet.</summary>
    public static Monster? GenerateMonsterInst(Vector2 pos) => GameData.curLvlMonsterBaseMap.Count == 0 ? null
        : GenerateMonsterInst(Draw([.. GameData.curLvlMonsterBaseMap.Values]), pos, MonsterSizeType.eNormal);

    public static Monster GenerateMonsterInst(MonsterAttrClone monsterClone, Vector2 pos, MonsterSizeType sizeType)
    {
        // Make names and files it by the cell of pos; the exact position is set afterwards,
        // without FitPosition.
        var monster = Make(monsterClone, MaskGrid.Pos2Det(pos), sizeType, isActive: true);
        monster.Owner.Position = pos;
        return monster;
    }

    /// <summary>On free cells: never beside the entry, and apart from each other while there is room.</summary>
    private static void GenerateMonsterInst(List<MonsterAttrClone> finalMonsters, bool isBindGrid)
    {
        var free = GridBase.GetUsableGridListForType(GridOccupancyType.eOccupancyAlone);
        free.RemoveAll(GridWork.Get4GridPosList(GameData.entryVector).Contains);
        var placed = new HashSet<Vector2>();
        var rejected = new List<Vector2>();
        // Order counts: who stands early in the list has the widest choice of cells, and once both
        // cell lists are used up the rest are logged and left out.
        foreach (var monster in finalMonsters)
        {
            if (FindCell(free, placed, rejected) is not { } cell)
            {
                Log.Info($"no cell is left for {monster.actorName}");
                continue;
            }
            placed.Add(cell);
            GenerateMonsterByPosition(monster, cell, isBindGrid);
        }
    }

    private static Vector2? FindCell(List<Vector2> free, HashSet<Vector2> placed, List<Vector2> rejected)
    {
        // Each turn takes a cell out of free, so the loop ends. A cell beside a placed monster
        // moves to rejected and need not be tested again: placed only grows, so the neighbour
        // stays.
        while (free.Count > 0)
        {
            var cell = Take(free);
            if (!GameData.GetCrossNeighborsAroundPosition(cell).Exists(placed.Contains)) return cell;
            rejected.Add(cell);
        }
        // The caller keeps rejected from one monster to the next, so cells passed over earlier
        // serve as soon as no free one stands apart. Null means that both lists are empty.
        return rejected.Count > 0 ? Take(rejected) : null;
    }

    private static Vector2 Take(List<Vector2> cells)
    {
        // Both callers check first that the list is not empty. The cell is taken out so that it is
        // not dealt twice.
        var cell = Chance.Rules.Pick(cells);
        cells.Remove(cell);
        return cell;
    }

    private static void GenerateMonsterByPosition(MonsterAttrClone row, Vector2 cell, bool isBindGrid)
    {
        // Without a cover, because none was asked for or none was found, the monster is active at
        // once; otherwise it starts inactive and the cover gets hold of it below.
        var cover = isBindGrid ? GridWork.FindMaskGrid(cell) : null;
        var monster = Make(row, cell, MonsterSizeType.eNormal, isActive: cover is null);
        monster.FitPosition();
        monster.SetOccupancy();
        // Has to follow Make, which copies the row to the monster.
        if (monster.rangeMode == AttackRange.eRemote) GameData.remoteMonsterList.Add(monster);
        if (cover != null) (cover.bindObject, cover.bindType) = (monster.Owner, MaskGridBindType.eMonster);
    }

    private static Monster Make(MonsterAttrClone row, Vector2 cell, MonsterSizeType size, bool isActive)
    {
        var made = Templates.Instantiate(MonsterTemplate.PathOf(size), GameData.GetLayerByName(BoardLayer.Things), isActive);
        // FindMonster looks a monster up by this name, so it must agree with the cell.
        made.Name = MonsterBase.GetMonsterObjName((int)cell.X, (int)cell.Y);
        var monster = made.Need<Monster>();
        monster.MatrixPos = cell;
        row.SetToMonster(monster);
        monster.ForceInit();
        GameData.monsterList.Add(monster);
        return monster;
    }

    /// <summary>One of those who may wait on the last floor.</summary>
    private static void GenerateBoss()
    {
        if (BossMonsterAttrClone.GetMonsterListByFloor(GameData.GetCurrentLevel()) is not { Count: > 0 } rows) return;
        var row = Chance.Rules.Pick(rows);
        row.tokenCoins = Between(Floor.minTokenCoins, Floor.maxTokenCoins);
        // Whole division: 5 rows and 5 columns give cell (2, 2).
        GenerateBossMonster(row, GameMacro.gridRows / 2, GameMacro.gridCols / 2, MonsterSizeType.eLarge);
    }

    /// <summary>Null for a kind that is no boss.</summary>
    public static Monster? GenerateBossMonster(BossMonsterAttrClone monsterAttr, int row, int col, MonsterSizeType size)
    {
        var layer = GameData.GetLayerByName(BoardLayer.Things);
        bool isOnThrone = monsterAttr.monsterType == MonsterType.eIronThroneBoss;
        var steps = isOnThrone ? Templates.Instantiate(GameData.GetBattlePrefabPath("monster_boss_bg_mask"), layer) : null;
        // Made inactive and switched on as the last step, when row, cell and lists are in place.
        // If nothing can be instantiated, the method ends before GameData has the boss in a list.
        if (Templates.TryInstantiate(MonsterTemplate.PathOf(monsterAttr.monsterType, size), layer, isActive: false) is not { } made) return null;
        made.Name = MonsterBase.GetMonsterObjName(row, col);
        var boss = made.Need<Monster>();
        boss.MatrixPos = new Vector2(row, col);
        boss.SetOccupancy();
        monsterAttr.SetToMonster(boss);
        boss.ForceInit();
        GameData.monsterList.Add(boss);
        boss.FitPosition();
        boss.bgComponent.Owner.SetActive(false);
        if (boss is IronThroneBossMonster king) king.bgMask = steps;
        if (boss.rangeMode == AttackRange.eRemote) GameData.remoteMonsterList.Add(boss);
        made.SetActive(true);
        return boss;
    }
}
