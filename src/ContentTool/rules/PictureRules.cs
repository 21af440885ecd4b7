/*
 * Goes through the columns of all tables, keeps those whose name stands in a fixed set, and
 * reports each row whose value there is neither empty nor among the given picture names. The fault
 * lies at the row's place and ends with a hint from NearNames.
 */
namespace Gorvath.ContentTool.Rules;

/// <summary>Every picture that a row names exists. An empty name means no picture.</summary>
internal static class PictureRules
{
    /// <summary>
    /// Compared by exact name, upper and lower case included: a new column with pictures is checked
    /// only once it stands here.
    /// </summary>
    private static readonly HashSet<string> Columns =
    [
        "avatar", "select_avatar", "normal_sprite", "hover_sprite", "disable_sprite", "sprite_name", "sprite_name_s", "sprite_name_hl",
        "sprite_name_broken", "ring_sprite_name", "icon_name", "ui_sprite_name",
    ];

    public static void Check(Dictionary<string, Table> tables, IReadOnlyCollection<string> pictures, Faults faults)
    {
        foreach (var table in tables.Values)
        {
            foreach (var column in table.Columns.Where(static column => Columns.Contains(column.Name)))
            {
                foreach (var row in table.Rows.Where(row => row[column.Name] != "" && !pictures.Contains(row[column.Name])))
                    faults.Add(row.Place, $"{table.Name}, id {row["id"]}, {column.Name}: no picture is called \"{row[column.Name]}\""
                        + NearNames.Hint(row[column.Name], pictures));
            }
        }
    }
}
