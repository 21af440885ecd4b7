/*
 * Fills the tables that say what an item must be like to carry a prefix or a suffix. The two Work
 * methods hand InsertToDB to XmlTable.Import, which empties the table and then passes on row after
 * row; InsertToDB writes one record for every column set of a row. DoXmlWork is a second way in
 * for prefixes: it walks the XML itself, takes whichever columns the sets name, and leaves the
 * file where it is. Both ways end in DbManager.InsertIntoSpecific, which gets names and values as
 * parallel lists.
 */
using System.Xml;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Imports which items can have which affixes.</summary>
public static class Xml2Sqlite
{
    private const string PrefixTable = "equip_prefix_templete", SuffixTable = "equip_suffix_templete", IdColumn = "affix_id";
    private const int DocumentSets = 6;

    /// <summary>
    /// Serves twice: as the column list after affix_id, where its order must match the values in
    /// the public InsertToDB, and as the list of element names that DoXmlWork accepts.
    /// </summary>
    private static readonly string[] Demands =
    [
        nameof(ColAttribute.req_equip_type), nameof(ColAttribute.req_weapon_atk_range),
        nameof(ColAttribute.req_equip_class_type), nameof(ColAttribute.req_equip_sub_type),
        nameof(ColAttribute.req_weapon_by_hand), nameof(ColAttribute.req_equip_quality), nameof(ColAttribute.req_affix_level),
    ];

    private static readonly ToolJob PrefixJob = new("Import of equipment prefixes"), SuffixJob = new("Import of equipment suffixes");

    public static bool isPrefixWorking => PrefixJob.IsWorking;
    public static bool isSuffixWorking => SuffixJob.IsWorking;

    public static void EquipPrefixTempleteWork() =>
        PrefixJob.Start(static () => XmlTable.Import<EquipPrefixTemplete, RowAttribute>(
            "EquipPrefix", "prefix", PrefixTable, static file => file.rows, InsertToDB));

    public static void EquipSuffixTempleteWork() =>
        SuffixJob.Start(static () => XmlTable.Import<EquipSuffixTemplete, RowAttribute>(
            "EquipSuffix", "suffix", SuffixTable, static file => file.rows, InsertToDB));

    public static void InsertToDB(string tableName, RowAttribute row)
    {
        foreach (var col in row.GetColList())
        {
            DbManager.GetInstance().InsertIntoSpecific(tableName, [IdColumn, .. Demands], XmlTable.Texts(
                row.affix_id, col.req_equip_type, col.req_weapon_atk_range, col.req_equip_class_type, col.req_equip_sub_type,
                col.req_weapon_by_hand, col.req_equip_quality, col.req_affix_level));
        }
    }

    /// <summary>Adds the rows of a file whose sets name their columns themselves, in any order. The table keeps its rows.</summary>
    public static void DoXmlWork(string xmlPath)
    {
        if (!File.Exists(xmlPath))
        {
            Log.Info("path error");
            return;
        }
        var document = new XmlDocument();
        using (var reader = XmlReader.Create(xmlPath)) document.Load(reader);
        if (document.DocumentElement is not { Name: nameof(EquipPrefixTemplete) } root)
        {
            Log.Info("EquipPrefixTemplete error");
            throw new ArgumentException("EquipPrefixTemplete Error");
        }
        foreach (var row in root.ChildNodes.OfType<XmlElement>().Where(static row => row.Name == "Row")) ParseRowNode(row);
    }

    private static void ParseRowNode(XmlElement row)
    {
        string id = row[IdColumn]?.InnerText ?? throw new ArgumentException("A row has no " + IdColumn);
        for (int i = 1; i <= DocumentSets; i++)
        {
            // Reads Col1 to Col6 and skips those that are absent or hold no elements, so gaps in
            // the numbering do no harm. In a row with affix_id 12, a Col1 with req_equip_type 3
            // and req_affix_level 5 becomes one record of three columns.
            if (row["Col" + i]?.ChildNodes.OfType<XmlElement>().ToList() is { Count: > 0 } demands) InsertToDB(PrefixTable, id, demands);
        }
    }

    /// <summary>Names of elements become part of the statement, so only those of columns pass.</summary>
    private static void InsertToDB(string tableName, string id, List<XmlElement> colList)
    {
        // Checked before the insert, so a set with one unknown name writes nothing of itself.
        if (colList.Find(static col => !Demands.Contains(col.Name)) is { } unknown) throw new ArgumentException($"{tableName} has no column {unknown.Name}");
        DbManager.GetInstance().InsertIntoSpecific(tableName,
            [IdColumn, .. colList.Select(static col => col.Name)], [id, .. colList.Select(static col => col.InnerText)]);
    }
}
