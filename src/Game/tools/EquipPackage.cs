using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Boxes of test items, to see what affixes look like, and a try of the loot.</summary>
public static class EquipPackage
{
    private const int TestItem = 1, TestTc = 15, TestLevel = 35;

    /// <summary>In the middle of the board, above its covers. Null where there is no board.</summary>
    public static TreasureBoxAttr? GenerateTreasureBox()
    {
        var made = Templates.TryInstantiate(GameData.GetBattlePrefabPath("treasure_box_in_main_game"), GameData.GetLayerByName(BoardLayer.Effects));
        if (made?.Get<TreasureBoxMainGame>() is not { } box) return null;
        box.MatrixPos = new Vector2(GameMacro.gridRows / 2, GameMacro.gridCols / 2); // a box frees its cell when it is taken away
        box.SetOccupancy();
        box.FitPosition();
        return box.attr;
    }

    public static void GeneratePrefixPackage() => Fill(EquipDatabase.GetEquipPrefixTable(), static (item, row) =>
    {
        row.ValidateContent();
        TreasureManager.MakeEffectValue(ref row.minVal, ref row.maxVal);
        item.prefixList.Add(row);
    });

    public static void GenerateSuffixPackage() => Fill(EquipDatabase.GetEquipSuffixTable(), static (item, row) =>
    {
        row.ValidateContent();
        TreasureManager.MakeEffectValue(ref row.minVal, ref row.maxVal);
        item.suffixList.Add(row);
    });

    /// <summary>There are no unique items yet, so the box is empty.</summary>
    public static void GenerateUniqueEquipPackage() => GenerateTreasureBox();

    public static void TestTcSearch()
    {
        var found = new TreasureBoxAttr();
        TreasureManager.SearchTC(TestLevel, TestTc, found, null);
        foreach (var item in found.equipList) Log.Info($"Test Tc => {item.name}, {item.quality}");
    }

    private static void Fill<T>(List<T>? rows, Action<EquipAttribute, T> add)
    {
        if (GenerateTreasureBox() is not { } box) return;
        foreach (var row in rows ?? [])
        {
            var item = GameData.equipBaseMap![TestItem].DeepClone<EquipAttribute>();
            add(item, row);
            box.equipList.Add(item);
        }
    }
}
