/*
 * Writes a report on loot for a person to read and asserts nothing of its own. The first part
 * opens many boxes for each treasure class and gives averages; the second lists sample items in
 * three languages.
 */
using System.Text;
using Gorvath.Engine;
namespace Gorvath.Tests;
public class ScratchItems : DungeonTest
{
    [Fact]
    public void Loot()
    {
        var text = new StringBuilder();
        Dungeon.Enter(1);
        for (int tc = 1; tc <= 15; tc++)
        {
            // Picks a fitting hero level for each class. Class 2 gives 1 + (int)(2 * 0.45) = 1,
            // class 6 gives 1 + (int)(18 * 0.45) = 9, and classes 7 to 11 repeat that row.
            int level = tc switch { 1 => 1, <= 6 => 1 + (int)(((tc - 2) * 4 + 2) * 0.45), <= 11 => 1 + (int)(((tc - 7) * 4 + 2) * 0.45), 12 => 11, 13 => 5, 14 => 6, _ => 35 };
            int n = 3000, coins = 0, empty = 0; var q = new int[6]; var tier = new int[6];
            for (int i = 0; i < n; i++)
            {
                // Cleared for each box, so that no draw depends on the ones before.
                TreasureManager.ClearDropedList();
                var box = new TreasureBoxAttr();
                TreasureManager.SearchTC(level, tc, box, null);
                coins += box.coinNum; if (box.coinNum == 0 && box.equipList.Count == 0) empty++;
                foreach (var e in box.equipList) { q[(int)e.quality]++; tier[e.qualityLevel]++; }
            }
            // Figures are averages per box, but the share of empty ones is a whole percentage,
            // rounded down.
            text.AppendLine($"tc {tc,2} lvl {level,2}: coins {coins / (float)n:0.0} empty {empty * 100 / n}% normal {q[1] / (float)n:0.00} magic {q[2] / (float)n:0.00} rare {q[3] / (float)n:0.00}  tiers {tier[1] / (float)n:0.00} {tier[3] / (float)n:0.00} {tier[5] / (float)n:0.00}");
        }
        foreach (var language in new[] { LanguageType.eEn, LanguageType.eChs, LanguageType.eChsHexie })
        {
            MorvaneConfig.GetInstance().language = language;
            // Item data is loaded again after the language changes, and the same seed then starts
            // each list.
            GameData.ReInitWork();
            GameData.DBLoadWorkFirst(true);
            GameData.DBLoadWorkLast(false);
            Chance.Rules = new Chance(7);
            foreach (var quality in new[] { EquipQuality.eMagic, EquipQuality.eRare })
                for (int i = 0; i < 30; i++)
                    foreach (var e in TreasureManager.GetRandomEquipListByQuality(quality, 1))
                        text.AppendLine($"{e.quality} {e.name} | {e.GetAttackArmorStr()} | {e.GetContentString().Replace("\n", " / ")} | {e.GetPrice()}");
        }
        // Replaces an earlier report; the folder must already exist.
        File.WriteAllText("/tmp/items-out/loot.txt", text.ToString());
    }
}
