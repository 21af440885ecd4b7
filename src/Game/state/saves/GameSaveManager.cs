namespace Gorvath;

/// <summary>The saved run: none is read yet.</summary>
public sealed class GameSaveManager : Singleton<GameSaveManager>
{
    public static void HeroDataInit() { }

    public void GameDataInit() { }

    public void UnInit() { }
}
