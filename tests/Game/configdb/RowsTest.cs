namespace Gorvath.Tests;

/// <summary>A test on a few rows of its own, with a text for every key.</summary>
public abstract class RowsTest : GameTest
{
    protected RowsTest()
    {
        Forget();
        GameData.localizationDBMap = new() { ["name"] = "Name", ["detail"] = "Detail" };
        Sql("PRAGMA synchronous = OFF"); // the folder is gone after the test
    }

    public override void Dispose()
    {
        Forget();
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Makes the table of a row class. Its columns take numbers as numbers, as those of the shipped tables do.</summary>
    protected static void Table<T>(params T[] rows) where T : DbObjectBase<T>, new()
    {
        var columns = DbObjectBase<T>.GetCoupleItemList(new T(), ["id"]).Select(static column => $", {column.key} NUMERIC");
        Sql($"CREATE TABLE {DbObjectBase<T>.GetTableName()} (id INTEGER PRIMARY KEY{string.Concat(columns)})");
        foreach (var row in rows) DbManagerEx.GetInstance().InsertIntoSpecific(DbObjectBase<T>.GetTableName()!, DbObjectBase<T>.GetCoupleItemList(row));
    }

    protected static void Sql(string text) => DbManagerEx.GetInstance().ExecuteQuery(text);

    private static void Forget()
    {
        DbManagerEx.CloseDBConnection();
        GameData.localizationDBMap = null;
        GameData.monsterAffixMap = null;
        GameData.monsterBaseMap = null;
        GameData.equipBaseMap = null;
        GameData.godMap = null;
        GameData.propMap = null;
        GameData.sceneMonsterAttr = null;
        GameData.sceneMode = SceneMode.eNormal;
        GameData.gameMode = GameMode.eNormal;
        GameData.ResetAllData(); // a rune word of an earlier test may still hold
    }
}
