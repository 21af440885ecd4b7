using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class BuildWorkTests : RowsTest
{
    [Fact]
    public void AResetGivesBackTheShippedRows()
    {
        GameData.configMap = null;
        GameData.localizationDBMap = CSVFileHelper.GetLanguage("en");
        GameData.InitConfigMap();
        DbManagerEx.CloseDBConnection();
        File.WriteAllBytes(Storage.PathOf("qvx.data"), CommonUtils.DecryptData(Resources.ReadBytes("ff")!));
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
        Assert.NotEqual(shipped, Rows());
        BuildWork.RestDatabase();
        Assert.Equal(shipped, Rows());
    }

    public override void Dispose()
    {
        (GameData.configMap, GameData.propMap, GameData.heroBaseList) = (null, null, null);
        base.Dispose();
    }

    private static string Rows()
    {
        var tables = DbManager.GetInstance().ExecuteQuery("SELECT name FROM sqlite_master WHERE type = 'table' ORDER BY name");
        var rows = new List<string>();
        while (tables.Read())
        {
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
