using Gorvath.ContentTool.Rules;

namespace Gorvath.ContentTool;

/// <summary>Makes the shipped data of rows, texts and settings: the database, its scrambled copy, the language files.</summary>
internal static class DataBuild
{
    public static int Run(string content, string sources, string output)
    {
        var faults = new Faults();
        var tables = new TableReader(Path.Combine(content, "rows"), faults).ReadAll();
        var rowTexts = TextReader.Read(Path.Combine(content, "texts", "rows"), faults);
        var uiTexts = TextReader.Read(Path.Combine(content, "texts", "ui"), faults);
        ValueRules.Check(tables, rowTexts, faults);
        PictureRules.Check(tables, PictureTable.Names(content), faults);
        CodeKeys.Check(sources, uiTexts, faults);
        foreach (var rule in AllRules.All) rule(tables, faults);
        foreach (string line in faults.Lines) Console.Error.WriteLine(line);
        if (faults.Count > 0) return 1;

        Directory.CreateDirectory(output);
        LanguageFiles.Write(output, rowTexts, uiTexts);
        File.Copy(Path.Combine(content, "settings", "config.txt"), Path.Combine(output, "config.txt"), overwrite: true);
        string database = Path.Combine(output, "qvx.data");
        DatabaseWriter.Write(database, tables);
        GameData.configMap = CsvText.Read(File.ReadAllText(Path.Combine(output, "config.txt"))).ToDictionary(static row => row[0], static row => row[1]);
        File.WriteAllBytes(Path.Combine(output, "ff"), CommonUtils.EncryptData(File.ReadAllBytes(database)));
        return 0;
    }

    /// <summary>The language files and the settings alone: the game starts with them while rows are still being written.</summary>
    public static int RunTexts(string content, string output)
    {
        var faults = new Faults();
        var rowTexts = TextReader.Read(Path.Combine(content, "texts", "rows"), faults);
        var uiTexts = TextReader.Read(Path.Combine(content, "texts", "ui"), faults);
        foreach (string line in faults.Lines) Console.Error.WriteLine(line);
        if (faults.Count > 0) return 1;
        Directory.CreateDirectory(output);
        LanguageFiles.Write(output, rowTexts, uiTexts);
        File.Copy(Path.Combine(content, "settings", "config.txt"), Path.Combine(output, "config.txt"), overwrite: true);
        return 0;
    }
}
