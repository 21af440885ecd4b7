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
        (GameData.godMap, GameData.sceneMode, GameData.gameMode) = (null, SceneMode.eNormal, GameMode.eNormal);
        DbManagerEx.CloseDBConnection();
        base.Dispose();
        GC.SuppressFinalize(this);
    }
}
