namespace Gorvath.Tests;

/// <summary>A run in the dungeon on the real tables, without a window and without the way through the town.</summary>
public abstract class DungeonTest : GameTest
{
    protected DungeonTest()
    {
        Dungeon.Prepare();
        GameData.ResetAllData(); // gates and themes come once a run
    }

    public override void Dispose()
    {
        bool isForeign = MorvaneConfig.GetInstance().language != LanguageType.eChsHexie;
        (GameData.godMap, GameData.sceneMode, GameData.gameMode) = (null, SceneMode.eNormal, GameMode.eNormal);
        DbManagerEx.CloseDBConnection();
        base.Dispose();
        if (isForeign) FreshStart.Forget(); // the next test expects rows in the first language
        GC.SuppressFinalize(this);
    }
}
