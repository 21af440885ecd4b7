namespace Gorvath;

/// <summary>Imports the treasure classes and what they hold. Files name things in English.</summary>
public static class Xml2Sqlite_Tc
{
    private const string ClassTable = "tc_templete", ClassColumn = "sub_tc_id";

    private static readonly ToolJob Job = new("Import of treasure classes");

    public static bool isTcWorking => Job.IsWorking;

    /// <summary>The classes first: what they hold refers to their new ids.</summary>
    public static void TcTempleteWork() => Job.Start(static () =>
    {
        XmlTable.Import<TcTemplete, TcRowAttribute>("TcTemplete", "tc", ClassTable, static file => file.rows, InsertToDB);
        XmlTable.Import<TcItems, ItemsRowAttribute>("TcItems", "items", "tc_items", static file => file.rows, InsertToDB);
    });

    public static void InsertToDB(string tableName, TcRowAttribute row)
    {
        if (row.Col is not { } col) return;
        string[] columns =
        [
            nameof(col.type), nameof(col.name), nameof(col.picks),
            nameof(col.unique_base), nameof(col.rare_base), nameof(col.magic_base), nameof(col.nodrop_base), "name_en",
        ];
        DbManager.GetInstance().InsertIntoSpecific(tableName, columns, XmlTable.Texts(
            col.type, col.name, col.picks, col.unique_base, col.rare_base, col.magic_base, col.nodrop_base, col.name));
    }

    public static void InsertToDB(string tableName, ItemsRowAttribute row)
    {
        foreach (var item in row.GetColList())
        {
            string column = GetFieldName(item.type!);
            DbManager.GetInstance().InsertIntoSpecific(
                tableName,
                ["tc_id", "type", column, "item_prob"],
                XmlTable.Texts(
                    GetId(nameof(TcItemType.eSubTc), row.tc_name ?? ""), column == ClassColumn ? TcItemType.eSubTc : item.type,
                    GetId(item.type!, item.name!), item.item_prob));
        }
    }

    /// <summary>0 when nothing has that name.</summary>
    public static int GetId(string type, string itemName)
    {
        string table = type switch { nameof(TcItemType.eEquip) => "equip_templete", nameof(TcItemType.eGold) => "gold_bucket", _ => ClassTable };
        var found = DbManager.GetInstance().ExecuteQuery($"SELECT id FROM {table} WHERE name_en = {DbManager.Quote(itemName)}");
        return found.Read() ? found.Int("id") : 0;
    }

    /// <summary>The column for the id. Whatever is neither equipment nor gold is a treasure class; files call those eTc, too.</summary>
    public static string GetFieldName(string type) =>
        type switch { nameof(TcItemType.eEquip) => "equip_id", nameof(TcItemType.eGold) => "gold_id", _ => ClassColumn };
}
