using Gorvath.Engine;

namespace Gorvath.ContentTool;

/// <summary>Work on finished data. What is missing for it is told in a sentence.</summary>
internal static class DeveloperWork
{
    /// <summary>The build script counts, and the database that ships gets the number.</summary>
    public static int Number(string artifacts)
    {
        string database = Path.Combine(artifacts, "data.db"), shipped = Path.Combine(artifacts, "data", "ff"), script = Storage.PathOf("BuildWork/build.sh");
        if (!File.Exists(database)) return Tell($"{database} is missing: build the game first.");
        if (!File.Exists(script)) return Tell($"{script} is missing: it leaves a text such as \"commits: 57\" in sum.txt.");
        try
        {
            DbManagerEx.SetDBPath(database);
            BuildWork.VersiontWork();
        }
        catch (Exception e) when (e is IOException or FormatException or IndexOutOfRangeException or OverflowException)
        {
            return Tell($"{script} has left no number: sum.txt must hold a text such as \"commits: 57\".");
        }
        finally
        {
            DbManagerEx.CloseDBConnection();
        }
        if (BuildWork.buildVer == "") return Tell($"{script} has failed, so this build has no number.");
        GameData.InitConfigMap();
        File.WriteAllBytes(shipped, CommonUtils.EncryptData(File.ReadAllBytes(database)));
        Console.WriteLine(BuildWork.buildVer);
        return 0;
    }

    /// <summary>Between the rows of the started game and a language file.</summary>
    public static int MoveTexts(string file, bool isChinese)
    {
        if (!File.Exists(file)) return Tell($"{file} is missing: the texts go into a file that is there already, and replace what it holds.");
        if (!File.Exists(PlatformWork.writePath)) return Tell($"{PlatformWork.writePath} is missing: start the game once, or name its folder in GORVATH_HOME.");
        CSVFileHelper.SaveLanguage(file, isChinese);
        return 0;
    }

    /// <summary>The number of the last build counts until there is another one.</summary>
    public static void KeepNumber(string from, string to)
    {
        if (!File.Exists(from)) return;
        DbManagerEx.SetDBPath(from);
        var build = BuildInfoAttribute.GetBuildInfo();
        DbManagerEx.CloseDBConnection();
        DbManagerEx.SetDBPath(to);
        build?.UpdateBuildInfo();
        DbManagerEx.CloseDBConnection();
    }

    private static int Tell(string what)
    {
        Console.Error.WriteLine(what);
        return 1;
    }
}
