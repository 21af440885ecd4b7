/*
 * Checks two jobs of the build tool: putting the shipped rows back, and writing a build number
 * made from a script's output. The first compares the whole database as text, made by Rows, before
 * and after. The second runs a small script in the storage folder and changes the working folder
 * and the clock for it, both shared by the whole process, so they are set back at the end.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class BuildWorkTests : ShippedRowsTest
{
    [Fact]
    public void A_reset_gives_back_the_shipped_rows()
    {
        string shipped = Rows();
        UserPropertyAttribute.UpdateUserProrperty(3, 4000);
        UserStarsAttribute.UpdateStarNumsEx(SceneStarType.eGold, SceneStarSubType.eTypeII, 9);
        UserPlayInfoAttribute.UpdateCurrentLvl(GameData.talvoId, 12);
        HeroDatabase.SetActiveHero(GameData.talvoId, 1);
        HeroDatabase.UnlockHero((int)HeroType.eCollector, true);
        PropAttribute.UpdatePriceById(1);
        DataFactory.SetIntProperty("died_count", 7);
        Sql("INSERT INTO monster_book (monster_id) VALUES (1)");
        Sql("UPDATE hero_templete_plus SET hp = 20");
        // Without this the test would pass even if none of the changes had reached the database.
        Assert.NotEqual(shipped, Rows());
        BuildWork.RestDatabase();
        Assert.Equal(shipped, Rows());
    }

    [Fact]
    public void A_build_is_numbered_by_its_script()
    {
        string workingFolder = Environment.CurrentDirectory;
        Directory.CreateDirectory(Storage.PathOf("BuildWork"));
        Sql("DELETE FROM build_info"); // this one may have a number
        Clock.Calendar = static () => new DateTime(2031, 2, 3);
        try
        {
            Environment.CurrentDirectory = Storage.Folder;
            // Each stream gets 300000 bytes, more than a pipe usually holds, so the script would
            // hang if the caller left one unread. It writes sum.txt either way, and the file
            // "code" decides how it ends.
            Storage.WriteText("BuildWork/build.sh", "head -c 300000 /dev/zero; head -c 300000 /dev/zero >&2; echo 'commits: 57' > sum.txt; exit $(cat code)");
            Storage.WriteText("code", "3");
            BuildWork.VersiontWork();
            // Exit code 3 must leave no number, though sum.txt was there to read.
            Assert.Null(BuildInfoAttribute.GetBuildInfo());
            Storage.WriteText("code", "0");
            BuildWork.VersiontWork();
            var build = BuildInfoAttribute.GetBuildInfo()!;
            Assert.Equal(("1.2.57", "02/03/2031", new DateTime(2031, 2, 3).Ticks), (build.buildVer, build.buildTime, build.buildTimeSec));
        }
        finally
        {
            Environment.CurrentDirectory = workingFolder;
            Clock.Calendar = static () => DateTime.Now;
        }
    }

    private static string Rows()
    {
        var tables = DbManager.GetInstance().ExecuteQuery("SELECT name FROM sqlite_master WHERE type = 'table' ORDER BY name");
        var rows = new List<string>();
        while (tables.Read())
        {
            // A command of its own, as the list of tables is still being read.
            using var command = DbManager.GetInstance().Connection!.CreateCommand();
            command.CommandText = $"SELECT * FROM {tables.Text("name")}";
            using var reader = command.ExecuteReader();
            object[] values = new object[reader.FieldCount];
            while (reader.Read())
            {
                reader.GetValues(values);
                rows.Add($"{tables.Text("name")} {string.Join(' ', values)}");
            }
        }
        return string.Join('\n', rows);
    }
}
