using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// The end of every run: what killed the hero, or praise, then the deeds, score and coins counted up. What the run is worth is
/// known from the start; see <see cref="Settle"/>.
/// </summary>
public sealed partial class GameOverUI : CommonTooltipPanelBase
{
    /// <summary>From the moment in which the page appears until it is gone.</summary>
    public static bool isShowing
    {
        get => AudioEffect.isGameOver;
        private set => AudioEffect.isGameOver = value;
    }

    /// <summary>The death of the hero or of the last boss is seen; what comes of it is told next.</summary>
    public static bool isFalling;

    /// <summary>The coins are counted, and the player may go on.</summary>
    public static bool isEnd;

    /// <summary>Added to the share of the run's coins that is paid.</summary>
    public static float coinBonus;

    /// <summary>The difficulty's share in the score.</summary>
    public static float sceneModeFactor = 1;

    /// <summary>The conquest's share in score and coins.</summary>
    public static float conquerFactor = 1, conquerCoinFactor = 1;

    /// <summary>The god of gold punishes a betrayal: the run pays no coins.</summary>
    public static bool isCoinPunished;

    /// <summary>He has only learned: from there he goes back to the town.</summary>
    public static bool IsLesson => GameData.curSceneType == SceneType.eTutorial;

    /// <summary>By this victory: the temple has more doors from now on.</summary>
    public static bool hasOpenedWays;

    /// <summary>The run was won.</summary>
    public bool isGameOver;

    private bool mIsOverEndBtnClick;

    static GameOverUI() => GameData.onResetAllData += Reset;

    /// <summary>A new run begins.</summary>
    public static void Reset()
    {
        coinBonus = 0;
        isShowing = isFalling = CommonTooltipPoem.isShowing = isEnd = isSettled = isCoinPunished = false;
        sceneModeFactor = conquerFactor = conquerCoinFactor = 1;
    }

    /// <summary>The run is over. What is open closes: a question about leaving would still say that the run waits.</summary>
    public static void Fall()
    {
        isFalling = true;
        CloseAll();
    }

    /// <summary>The verses come first; this page waits behind them.</summary>
    public static void EndWonRun()
    {
        CommonTooltipPanelBase.ClearList();
        StockedShopPanel.RenewTown();
        CommonTooltip.Instance?.ShowPoem(true);
        Settle(); // a power cut during the verses takes no victory
    }

    public override void Begin()
    {
        mIsOverEndBtnClick = isEnd = false;
        isShowing = true;
        Owner.SetActive(true);
        foreach (var late in (SceneObject[])[newHighScore, modeFactorLabel.Owner, runewordsFactorLabel.Owner, endBtn.Owner]) late.SetActive(false);
        OfferMore(false);
        UI.LabelOf(endBtn).Localize(IsLesson ? "cm_main_menu" : "cm_next_run");

        var run = DataStatistics.total;
        DataStatistics.SubTotal();
        (run.finalLvl, run.finalFloor) = (Hero.GetCurHero()?.level ?? 1, GameData.GetCurrentLevel());
        if (run.finalFloor == 1) SteamWork.UnlockAchievement(AchType.eACH56);
        if (GameData.curSceneType == SceneType.eSubCommon) SteamWork.UnlockAchievement(AchType.eACH66);
        congratulationObj.SetActive(isGameOver);
        victoryLight.SetActive(isGameOver);
        peekLabel.Owner.SetActive(!isGameOver);
        killYouObj.SetActive(false);
        killYouTextLabel.Owner.SetActive(false);
        fateCard.SpriteName = isGameOver ? "frame_card_gold" : "frame_card_blood";
        Owner.Child("window")!.Need<Sprite>().SpriteName = isGameOver ? "frame_panel_gold" : "frame_panel";
        titleLabel.Sized(isGameOver ? 27 : 20).Color = isGameOver ? UI.Money : UI.Cream;
        titleLabel.Localize(isGameOver ? "cm_run_won" : "cm_run_lost");
        wonLabel.Localize(hasOpenedWays ? "at_run_won" : "at_run_won_again");
        if (!isGameOver) TellCause();

        (floorIndex.Text, heroLvl.Text) = ($"{run.finalFloor}", $"{run.finalLvl}");
        valuesList = [run.killNormalMonsterCounts, run.killEliteMonsterCounts, run.killBossMonsterCounts, run.usedAuxiliaries, run.trapCounts, run.usedProps];
        foreach (var label in (Label[])[.. labelsList, scores, bonusCoins]) label.Text = "0";
        Reckon(run);
        Settle();
        playTween.Reset();
        playTween.PlayForward();
    }

    // Only its own button closes it.
    public override void OnBgMaskClick() { }

    public override void OnEscapeClick() { }

    /// <summary>A presses the golden button: first for more coins, then on to the next run.</summary>
    public override bool DoCommonTooltipStickInput() => isEnd && base.DoCommonTooltipStickInput();

    /// <summary>On to the next run.</summary>
    public void OnGameOverBtnClick()
    {
        if (!isEnd || mIsOverEndBtnClick || Hero.GetCurHero() is not { } hero) return;
        mIsOverEndBtnClick = true;
        hero.DoHeroDied(static () => CommonTooltip.Instance?.ShowGameOver(false));
    }

    /// <summary>The same coins once more, whatever the grave has taken since: it may be what had brought him more of them.</summary>
    public void OnRewardBtnClick()
    {
        OfferMore(false);
        if (Hero.GetCurHero()?.PickUpCoin(paid, false) is true) bonusCoins.Text = $"{2 * paid}";
        SteamWork.SaveSoon();
    }

    /// <summary>Twice the pay costs nothing: as long as it can be had it is the golden choice.</summary>
    private void OfferMore(bool isOffered)
    {
        rewardBtn.IsUsable = isOffered;
        rewardBtn.ShowAsPlate(isOffered);
        endBtn.ShowAsPlate(!isOffered);
    }

    protected override void OnStarted() => GameData.TotalDiedCountInCrease();

    /// <summary>However it goes: closed, or swept away with its scene.</summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        isShowing = false;
    }
}
