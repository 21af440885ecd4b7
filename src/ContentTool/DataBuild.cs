using Gorvath.ContentTool.Rules;
using Gorvath.Engine;

namespace Gorvath.ContentTool;

/// <summary>Makes everything that ships beside the program: pictures, language files, settings, the scrambled database.</summary>
internal static class DataBuild
{
    /// <param name="root">The folder that holds content, src and node_modules.</param>
    /// <param name="isComplete">Off while tables are still being written: a missing one is told and ships empty.</param>
    public static int Run(string root, string data, bool isComplete)
    {
        (root, data) = (Path.GetFullPath(root), Path.TrimEndingDirectorySeparator(Path.GetFullPath(data)));
        string content = Path.Combine(root, "content");
        var faults = new Faults(isComplete);
        var (pictures, _, pictureFaults) = PictureTable.Make(PictureTable.ReadTexts(content), PictureTable.ReadSilhouettes(Path.Combine(root, "node_modules")));
        foreach (string fault in pictureFaults) faults.Add(content, fault);
        var tables = new TableReader(Path.Combine(content, "rows"), faults).ReadAll();
        var rowTexts = TextReader.Read(Path.Combine(content, "texts", "rows"), faults);
        var uiTexts = TextReader.Read(Path.Combine(content, "texts", "ui"), faults);
        string dialogues = Path.Combine(content, "dialogues");
        string settings = SettingsRules.Read(Path.Combine(content, "settings", "config.txt"), faults);

        string[] missing = [.. SchemaRules.Missing(tables)];
        faults.AddMissing(Path.Combine(content, "rows"), "tables that the game reads and nobody has written", missing);
        ValueRules.Check(tables, rowTexts, faults);
        PictureRules.Check(tables, pictures.Recipes.Select(static recipe => recipe.Key).ToHashSet(), faults);
        SoundRules.Check(tables, Path.Combine(content, "sounds"), faults);
        TextRules.Check(tables, rowTexts, uiTexts, faults);
        CodeKeys.Check(Path.Combine(root, "src"), uiTexts, faults);
        foreach (var rule in AllRules.All) rule(tables, faults);
        DialogueRules.Check(dialogues, tables, faults);
        UseRules.Check(root, tables, faults);
        foreach (string line in faults.Notes.Concat(faults.Lines)) Console.Error.WriteLine(line);
        if (faults.Count > 0) return 1;

        var output = new OutputFolder(data);
        using var pictureFile = new MemoryStream();
        pictures.Write(pictureFile);
        output.Write("pictures.bin", pictureFile.ToArray());
        Pictures.Load(pictures);
        File.WriteAllBytes(Path.Combine(data, "..", "icon.ico"), IconFile.Make(Pictures.Get("program_icon").Look)); // goes into the program itself
        LanguageFiles.Write(output, rowTexts, uiTexts);
        foreach (string file in Directory.EnumerateFiles(dialogues, "*.txt"))
            output.Write(Path.Combine("Dialogues", Path.GetFileName(file)), File.ReadAllText(file));
        output.Write("config.txt", settings);
        FontFiles.Write(output, root);

        foreach (string name in missing) tables[name] = GameTables.Empty(name);
        foreach (var item in tables["equip_templete"].Rows) item["name_en"] = rowTexts[item["name"]].Languages["en"]; // imports find items by it
        string database = data + ".db", fresh = $"{database}.{Environment.ProcessId}"; // stays outside: what ships is the scrambled copy
        DatabaseWriter.Write(fresh, tables);
        if (!TryInGame(fresh, data))
        {
            File.Delete(fresh);
            return 1;
        }
        DeveloperWork.KeepNumber(database, fresh);
        output.Write("ff", CommonUtils.EncryptData(File.ReadAllBytes(fresh)));
        output.Finish();
        File.Move(fresh, database, overwrite: true); // last: it tells the next build that all is done
        return 0;
    }

    /// <summary>The last test of the rows: the game itself resets and loads them.</summary>
    private static bool TryInGame(string database, string data)
    {
        Resources.FirstFolder = data; // the texts that were just written
        GameData.localizationDBMap = CSVFileHelper.GetLanguage("en");
        try
        {
            DbManagerEx.SetDBPath(database);
            BuildWork.RestDatabase();
            DbManagerEx.SetDBPath(database);
            GameData.DBLoadWorkFirst(true);
            GameData.DBLoadWorkLast(false);
            return true;
        }
        catch (DbException e)
        {
            Console.Error.WriteLine($"content/rows: error CONTENT: the game can't load its data: {e.Message}");
            return false;
        }
        finally
        {
            DbManagerEx.CloseDBConnection();
        }
    }
}
