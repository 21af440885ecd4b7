/*
 * Fills the prefix and suffix tables with the affixes' names, texts, value ranges and triggers.
 * Both jobs go through XmlTable.Import, which empties the table and calls InsertToDB row by row,
 * so they differ in file, list name and table while sharing the column list.
 */
namespace Gorvath;

/// <summary>Imports the affixes themselves.</summary>
public static class Xml2Sqlite_Affix
{
    private static readonly ToolJob PrefixJob = new("Import of prefixes"), SuffixJob = new("Import of suffixes");

    public static bool isPrefixWorking => PrefixJob.IsWorking;
    public static bool isSuffixWorking => SuffixJob.IsWorking;

    public static void PrefixTempleteWork() =>
        PrefixJob.Start(static () => XmlTable.Import<PrefixTemplete, AffixRowAttribute>(
            "PrefixTemplete", "prefix", "prefix_templete", static file => file.rows, InsertToDB));

    public static void SuffixTempleteWork() =>
        SuffixJob.Start(static () => XmlTable.Import<SuffixTemplete, AffixRowAttribute>(
            "SuffixTemplete", "suffix", "suffix_templete", static file => file.rows, InsertToDB));

    public static void InsertToDB(string tableName, AffixRowAttribute row)
    {
        // A row without a Col is passed over, and the import goes on with the next.
        if (row.Col is not { } col) return;
        // Names and values pair up by position, so a new column must go into both lists at the
        // same place.
        DbManager.GetInstance().InsertIntoSpecific(
            tableName,
            [
                nameof(col.type), nameof(col.name), nameof(col.name_en), nameof(col.detail), nameof(col.detail_en), nameof(col.min_val), nameof(col.max_val),
                nameof(col.level), nameof(col.trigger_state), nameof(col.trigger_rate), nameof(col.round), nameof(col.target_num), nameof(col.price),
            ],
            XmlTable.Texts(
                col.type, col.name, col.name_en, col.detail, col.detail_en, col.min_val, col.max_val,
                col.level, col.trigger_state, col.trigger_rate, col.round, col.target_num, col.price));
    }
}
