using Gorvath.Engine;

namespace Gorvath;

// What the run is worth.
public sealed partial class GameOverUI
{
    /// <summary>So begins the line in the log that each run has once.</summary>
    public const string SettledNote = "The run is worth";

    private const int MostScores = 5, CoinWorth = 20, RichPayout = 1000;

    /// <summary>Under a rune word a coin takes that many times the score.</summary>
    public const float ConquestWorth = 1.2f;

    private static int finalScore, payout;

    /// <summary>What the purse has got: his own bonus comes on top of the payout.</summary>
    private static int paid;

    /// <summary>The best scores before this run.</summary>
    private static List<BattleScoresAttribute> mPreScoresList = [];
    private static bool isSettled;

    /// <summary>Nothing is left to play: he is dead or has won, and the page shows, or what is told before it.</summary>
    public static bool IsRunOver => isShowing || isFalling || CommonTooltipPoem.isShowing || IsEndingTold || Hero.GetCurHero() is { state: ActorState.eDied };

    /// <summary>The last boss is dead, and somebody talks about it. The verses and the page come after that.</summary>
    public static bool IsEndingTold => IsWon && !isShowing && !CommonTooltipPoem.isShowing;

    /// <summary>The last boss is dead: whatever still hurts the hero can't take that from him.</summary>
    public static bool IsWon => GameData.isBossBattle && GameData.bossDied;

    private static bool HasConquest => GameData.selectedConquer != ConquerType.eUnknow;

    /// <summary>
    /// Stores the score, pays the coins and leaves a tombstone, once a run: before the page counts them, or when the player does
    /// not wait for the page. From then on the run is over for the saves too.
    /// </summary>
    public static void Settle()
    {
        if (!IsRunOver || isSettled || Hero.GetCurHero() is not { } hero) return;
        isSettled = true;
        if (IsEndingTold) EventDispatcher.GetInstance()?.TellToTheEnd();
        if (!isShowing)
        {
            DataStatistics.SubTotal();
            Reckon(DataStatistics.total);
        }
        int floor = GameData.GetCurrentLevel();
        Log.Info($"{SettledNote} {finalScore} points, {payout} coins");
        mPreScoresList = BattleScoresAttribute.GetBattleScoresList(MostScores) ?? [];
        if (GameData.curSceneType != SceneType.eTutorial)
        {
            var row = new BattleScoresAttribute
            {
                scores = finalScore, level = floor, heroId = hero.id, sceneMode = GameData.sceneMode, conquerType = GameData.selectedConquer,
            };
            BattleScoresAttribute.UpdateBattleScores(row, MostScores);
        }
        paid = Pay(hero);
        GameData.userProperty?.UpdateDataToDb();
        if (paid >= RichPayout) SteamWork.UnlockAchievement(AchType.eACH11);
        SteamWork.UnlockAchievement(AchType.eACH16);
        if (GameData.curSceneType == SceneType.eTutorial) return;
        SteamWork.UploadScores("QVX", finalScore, floor, hero.heroType, GameData.selectedConquer, GameData.sceneMode);
        hero.SaveDieGift();
        GameData.StashData(false); // a won run must not be won again
    }

    private static int Pay(Hero hero)
    {
        int before = GameData.userProperty?.goldCoins ?? 0;
        hero.PickUpCoin(payout, true);
        return (GameData.userProperty?.goldCoins ?? 0) - before;
    }

    /// <summary>Every step is rounded up for itself.</summary>
    private static void Reckon(DataInfo run)
    {
        GameData.CheckScemeMode();
        run.CalculateScores(out int totalScore, out int moneyScore);
        finalScore = Rates.ShareUp(totalScore, sceneModeFactor);
        int coins = Rates.ShareUp(moneyScore, sceneModeFactor);
        float rate = CoinWorth;
        if (HasConquest)
        {
            finalScore = Rates.ShareUp(finalScore, conquerFactor);
            coins = Rates.ShareUp(coins, conquerFactor);
            if (GameData.selectedConquer == ConquerType.eCoinBoost) coins = Rates.ShareUp(coins, conquerCoinFactor);
            else rate *= ConquestWorth;
        }
        payout = isCoinPunished ? 0 : Rates.ShareUp(Rates.Up(coins / rate), 1 + coinBonus);
        GameData.battleScores = finalScore;
    }
}
