using Gorvath.Engine;

namespace Gorvath.ContentTool.Rules;

/// <summary>Every recipe can be read, and every cry of a monster and every sound of a prop has one. An empty name is silent.</summary>
internal static class SoundRules
{
    public static void Check(Dictionary<string, Table> tables, string folder, Faults faults)
    {
        SoundRecipes.Load();
        foreach (string fault in Sounds.Faults()) faults.Add(Path.GetDirectoryName(folder)!, fault);
        var known = Sounds.Paths.ToHashSet();
        var named = from table in tables.Values
                    from column in table.Columns
                    where column.Name is "wave" or "sound"
                    from row in table.Rows
                    where row[column.Name] != ""
                    select column.Name == "wave" ? GameData.GetSoundMonsterPath(row[column.Name]) : GameData.GetPropSoundPath(row[column.Name]);
        faults.AddMissing(folder, "sounds that rows name and nobody has written", named.Where(path => !known.Contains(path)).Select(Path.GetFileName)!);
    }
}
