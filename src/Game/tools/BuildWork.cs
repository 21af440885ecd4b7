using System.Diagnostics;
using System.Globalization;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Prepares the database that ships with the game.</summary>
public static class BuildWork
{
    public const int mainVer = 1;

    /// <summary>Of the last numbered build.</summary>
    public static string buildVer = "";

    /// <summary>Runs the build script and notes the number that it leaves in sum.txt, behind a colon.</summary>
    public static void VersiontWork()
    {
        int exitCode = RunScript(Storage.Folder + "/BuildWork/build.sh");
        Log.Info($"exit code => {exitCode}");
        if (exitCode != 0) return;
        int number = int.Parse(
            File.ReadAllText("sum.txt").Split(':')[1], NumberStyles.AllowLeadingWhite | NumberStyles.AllowTrailingWhite, CultureInfo.InvariantCulture);
        buildVer = $"{mainVer}.2.{number}";
        Log.Info("version => " + buildVer);
        var now = Clock.Calendar();
        new BuildInfoAttribute
        {
            buildVer = buildVer, buildTime = now.ToString("MM/dd/yyyy", CultureInfo.InvariantCulture), buildTimeSec = now.Ticks,
        }.UpdateBuildInfo();
    }

    /// <summary>What a new player starts with, whatever the rows say. Closes the file at the end, so that it can be shipped.</summary>
    public static void RestDatabase()
    {
        GameData.InitLocalizationMap();
        GameData.InitConfigMap();
        DbManagerEx.InBatch(static () =>
        {
            UserPropertyAttribute.ResetUserProperty();
            UserPlayInfoAttribute.UpdateCurrentLvl(GameData.talvoId, 0);
            UserPlayInfoAttribute.UpdateCurrentArenaLvl(GameData.talvoId, 1);
            DataFactory.ResetHeroInfo();
            DataFactory.ResetPropPool();
            MonsterDatabase.ResetMonsterBook();
            DataFactory.ResetAuxiliaryShow();
            HintAttribute.ResetAllState();
            UserStarsAttribute.ResetStars(1);
            HeroDatabase.ResetHeroLockState();
            DataFactory.RemoveAllProperty();
            GodAttribute.RestAllGods2Lock();
            EventAttribute.ResetEvent();
            HeroAttrClonePlus.ResetHeroPlus();
            EquipBaseAttribute.ResetAllPrice();
            PropAttribute.ResetAllPrice();
            CarryOverGroupAttribute.Reset();
            UserCarryOverAttribute.Reset();
            ConquerAttribute.RestAll2Lock();
        });
        DbManagerEx.CloseDBConnection();
    }

    /// <summary>Opens a database file with the password of the settings. Databases keep none, so the file stays as it is.</summary>
    public static void EncryptDatabase(string path)
    {
        string password = GameData.configMap!["db_pwd"];
        DbManagerEx.CloseDBConnection();
        DbManager.SetDBPath(path);
        DbManager.GetInstance();
        DbManager.ChangePassword(password);
        DbManager.CloseDBConnection();
    }

    /// <summary>What the script says is read to its end, else a talkative one would wait for ever.</summary>
    private static int RunScript(string path)
    {
        using var script = Process.Start(new ProcessStartInfo("sh", [path])
        {
            RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true,
        })!;
        script.StandardInput.Close();
        script.OutputDataReceived += static (_, _) => { };
        script.ErrorDataReceived += static (_, _) => { };
        script.BeginOutputReadLine();
        script.BeginErrorReadLine();
        script.WaitForExit();
        return script.ExitCode;
    }
}
