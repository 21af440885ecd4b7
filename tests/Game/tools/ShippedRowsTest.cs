using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>A test on a copy of the database that ships with the game.</summary>
public abstract class ShippedRowsTest : RowsTest
{
    protected ShippedRowsTest()
    {
        GameData.configMap = null;
        GameData.localizationDBMap = CSVFileHelper.GetLanguage("en");
        GameData.InitConfigMap();
        DbManagerEx.CloseDBConnection();
        File.WriteAllBytes(Storage.PathOf("qvx.data"), CommonUtils.DecryptData(Resources.ReadBytes("ff")!));
        Sql("PRAGMA synchronous = OFF");
    }

    public override void Dispose()
    {
        base.Dispose();
        FreshStart.Forget(); // its rows hold English texts, which others don't expect
        GC.SuppressFinalize(this);
    }
}
