using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Starts the game, goes on with the run that was put aside or begins one, and plays on until somebody kills it.</summary>
internal static class PlayingLoop
{
    public static void Run(int seed)
    {
        GameStart.Begin();
        World.RunUntil(static () => SteamWork.GetInstance() is { isBooted: true });
        AsyncLoader.StartLoad(isChangeLanguage: false);
        AsyncLoader.isFirstEnter = false;
        GameScenes.Load(GameData.GetMainLevelName());
        World.Run(0.2f);
        var menu = World.Roots.Select(static root => root.GetBelow<MainSceneMainPanel>()).OfType<MainSceneMainPanel>().First();
        bool isPaused = menu.continueBtnObj.Owner.IsActive;
        Say($"found {isPaused} {GameData.userProperty!.goldCoins}");
        if (isPaused) menu.OnContinueClick();
        else GorvathScene.GotoLevel(1);
        World.RunUntil(static () => GameScenes.IsLoaded(GameData.GetGorvathLevelName()) && CommonTooltip.Instance is { loading.isShowingLoading: false });
        var player = new DungeonPlayer(seed) { HasWits = true };
        do Say($"floor {GameData.GetCurrentLevel()} {GameData.userProperty.goldCoins}");
        while (GameData.GetCurrentLevel() < GameData.GetGameMaxFloor() && player.PlayFloor());
        if (Hero.GetCurHero() is { state: not ActorState.eDied } hero) hero.ChangeState(ActorState.eDied, false);
        World.RunUntil(static () => GameOverUI.isEnd);
        Say($"over 0 {GameData.userProperty.goldCoins}");
    }

    private static void Say(string line)
    {
        Console.Out.WriteLine(line);
        Console.Out.Flush();
    }
}
