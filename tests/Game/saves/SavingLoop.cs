using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Starts the game, says which save it has found, goes on with its run, and saves on and on until somebody kills it.</summary>
internal static class SavingLoop
{
    public static void Run()
    {
        GameStart.Begin();
        World.RunUntil(static () => SteamWork.GetInstance() is { isBooted: true });
        AsyncLoader.StartLoad(isChangeLanguage: false);
        int last = GameSaveManager.GetInstance().GetGameStash()?.userKeys ?? 0;
        Say(last == 0 || IsWhole(last) ? $"found {last}" : "found a mixture");
        GameData.isNewGame = last == 0;
        GameData.SetCurrentLevel(1);
        GameScenes.Load(GameData.GetGorvathLevelName());
        World.Run(0.1f);
        for (int number = last + 1; ; number++)
        {
            Change(number);
            GameData.StashData(number % 3 == 0);
            World.Frame(); // saves
            Say($"saved {number}");
        }
    }

    /// <summary>Gold, stones, an unlock and the run all carry the number of the save.</summary>
    private static void Change(int number)
    {
        GameData.userProperty!.goldCoins = number;
        GameData.starList![0].starNums = number;
        GameData.starList[0].UpdateData();
        HeroAttrClone.UnlockHero((int)HeroType.eWitch, number % 2 == 0);
        GameData.userKeys = number;
    }

    private static bool IsWhole(int number) =>
        (GameData.userProperty!.goldCoins, GameData.starList![0].starNums, HeroDatabase.GetHeroById((int)HeroType.eWitch)!.isUnlock)
            == (number, number, number % 2 == 0);

    private static void Say(string line)
    {
        Console.Out.WriteLine(line);
        Console.Out.Flush();
    }
}
