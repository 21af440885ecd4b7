/*
 * Checks treasure classes, their entries and the piles of gold, and adds a fault for each rule
 * that a row breaks. Single rows come first; then the entries are joined into a graph of classes,
 * in which Reaches looks for a class that leads back to itself.
 */
namespace Gorvath.ContentTool.Rules;

/// <summary>Treasure classes, gold and stones.</summary>
internal static class LootRules
{
    public static void Check(Dictionary<string, Table> tables, Faults faults)
    {
        var check = new Checks(tables, faults);
        check.Has("tc_templete", "the tutorial's boxes, and those with which loot is tried out", 1, 15);
        check.Has("mv_templete", "the tutorial's monsters", 1);
        check.EachHas("tc_templete", "tc_items", "tc_id", "entry");
        check.Every("tc_templete", "picks", static row => row.Int("picks") > 0, "a box is drawn at least once");
        check.Every("tc_templete", "unique_base", static row => row.Int("unique_base") <= 1000, "above 1000 unique items would come, and there are none");
        check.Every("tc_templete", "rare_base", static row => row.Int("rare_base") is >= 0 and < 1024, "it is a share of 1024");
        check.Every("tc_templete", "magic_base", static row => row.Int("magic_base") is >= 0 and < 1024, "it is a share of 1024");
        check.Every("tc_items", "item_prob", static row => row.Int("item_prob") > 0, "an entry without weight never comes");
        // The type decides which id counts: an eEquip entry with equip_id 0 fails even if its
        // gold_id is set. Types other than eSubTc and eEquip are asked for a gold_id.
        check.Every("tc_items", "type", static row => row.Int(row["type"] switch
        {
            nameof(TcItemType.eSubTc) => "sub_tc_id",
            nameof(TcItemType.eEquip) => "equip_id",
            _ => "gold_id",
        }) > 0, "its id is missing (sub_tc_id, equip_id or gold_id)");
        check.Every("gold_bucket", "max_bucket", static row => row.Int("max_bucket") >= row.Int("min_bucket") && row.Int("min_bucket") > 0,
            "a pile holds at least 1, and no less than min_bucket");

        var inner = tables.Of("tc_items").Where(static row => row.Int("sub_tc_id") > 0).ToLookup(static row => row["tc_id"], static row => row["sub_tc_id"]);
        foreach (var box in tables.Of("tc_templete").Where(box => Reaches(box["id"], box["id"], [])))
            faults.Add(box.Place, $"tc_templete, id {box["id"]}: the class holds itself");

        // Follows the inner classes in depth. The set seen, new for each box, ends loops that miss
        // the wanted class: with 1 holding 2, 2 holding 3 and 3 holding 2, the search from 1 stops
        // and only 2 and 3 are faults.
        bool Reaches(string from, string wanted, HashSet<string> seen) =>
            inner[from].Any(next => next == wanted || seen.Add(next) && Reaches(next, wanted, seen));
    }
}
