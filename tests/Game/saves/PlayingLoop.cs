/*
 * Plays the game unattended and writes a line to standard output for each state worth checking, so
 * that a test can compare what the next start finds with what was last told. Run reports the
 * stored state first, continues or prepares a run, then plays floor by floor until the hero is
 * dead. Before the first floor, changes go through Do, which tells the live state before and after
 * the frame that saves it. From then on the state is read back from the stored data. Both kinds
 * pass through Describe, because the test compares the texts literally.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>
/// Starts the game, goes on with the run that was put aside or prepares one, and plays on until somebody kills it. Before and after
/// each change that must not be lost it says what the player has.
/// </summary>
internal static class PlayingLoop
{
    /// <summary>
    /// The seed drives both the purchases and the play below, so a seed repeats the same choices.
    /// </summary>
    public static void Run(int seed)
    {
        GameStart.Begin();
        World.RunUntil(static () => SteamWork.GetInstance() is { isBooted: true });
        AsyncLoader.StartLoad(isChangeLanguage: false);
        AsyncLoader.isFirstEnter = false;
        GameData.hasTutorialForceShowed = true; // or nothing can be continued
        GameScenes.Load(GameData.GetMainLevelName());
        World.Run(0.2f);
        var menu = World.Roots.Select(static root => root.GetBelow<MainSceneMainPanel>()).OfType<MainSceneMainPanel>().First();
        // This has to be the first line written, since the test takes the found state from the
        // first line. It also comes before either button, while nothing has changed yet.
        Say("found", Saved());
        if (menu.continueBtnObj.Owner.IsActive) menu.OnContinueClick();
        else menu.GotoSelectView(GameMode.eNormal);
        World.RunUntil(static () =>
            (GameScenes.IsLoaded(GameData.GetGorvathShopLevelName()) || GameScenes.IsLoaded(GameData.GetGorvathLevelName())) && IsOpen());
        World.Run(0.3f);
        // A level below 1 means that no floor has been entered, so a continued run that still
        // waits in the gatehouse is prepared further.
        if (GameData.GetCurrentLevel() < 1) Prepare(new Random(seed));
        var player = new DungeonPlayer(seed) { HasWits = true };
        do Say("is", Saved()); // the floor has just been saved
        while (GameData.GetCurrentLevel() < GameData.GetGameMaxFloor() && player.PlayFloor());
        // Whoever stopped at the last floor or gave up is still alive. He is killed here so that
        // the last line tells the state after a run's end.
        if (Hero.GetCurHero() is { state: not ActorState.eDied } hero) hero.ChangeState(ActorState.eDied, false);
        World.RunUntil(static () => GameOverUI.isEnd);
        Say("is", Saved());
    }

    /// <summary>Spends what there is, then goes down.</summary>
    private static void Prepare(Random chance)
    {
        for (int step = 0; step < 6; step++)
        {
            // With 250 gold he gets 1000 and goes on with 1250. The bare change of the field is
            // followed by an explicit request to save; the other steps pass an empty action.
            if (GameData.userProperty!.goldCoins < 300) Do(static () => GameData.userProperty.goldCoins += 1000, static () => SteamWork.SaveSoon());
            Do(chance.Next(4) switch { 0 => BuyProp, 1 => RenewGoods, 2 => SpeakWord, _ => BuyPerk }, static () => { });
        }
        GameScenes.Load(GameData.GetGorvathGodLevelName());
        World.Run(0.3f);
        var temple = SceneObject.Find("god_scene")!.Need<GodSelectScene>();
        // Both clicks are one change: no frame runs between them, so no half-made choice is saved
        // or told.
        Do(() =>
        {
            temple.OnGodClickByType(GodType.eGodOfRock);
            temple.OnGodBoxSelect();
        }, static () => { });
        // The first worship opens an explanation, which is cleared away before he leaves.
        CommonTooltipPanelBase.ClearList();
        temple.OnExitClick();
        World.RunUntil(static () => GameScenes.IsLoaded(GameData.GetGorvathLevelName()) && IsOpen());
    }

    /// <summary>
    /// The order matters. "will" must be out before the frame that writes, for a kill during that
    /// frame may leave either the old state or this one. "is" follows once the frame is over, and
    /// from then on the older state is no longer accepted. A change that runs frames itself, as
    /// SpeakWord does, must do so before it alters anything.
    /// </summary>
    private static void Do(Action change, Action save)
    {
        change();
        save();
        Say("will", Present());
        World.Frame(); // saves
        Say("is", Present());
    }

    private static void BuyProp()
    {
        BackpackInit.Show(BackpackType.ePropShop);
        var shop = World.Roots.Select(static root => root.GetBelow<BackpackPropShopPanel>()).OfType<BackpackPropShopPanel>().First();
        // Empty slots have no propAttr. When all are empty, nothing is selected.
        shop.SelectSale = shop.saleList.FirstOrDefault(static slot => slot.propAttr != null);
        shop.OnBuyPropClick();
        BackpackInit.CloseIfOpen();
    }

    private static void RenewGoods()
    {
        BackpackInit.Show(BackpackType.ePropShop);
        World.Roots.Select(static root => root.GetBelow<BackpackPropShopPanel>()).OfType<BackpackPropShopPanel>().First().OnRefreshClick();
        BackpackInit.CloseIfOpen();
    }

    private static void SpeakWord()
    {
        // A word is chosen once in a run. After that the step changes nothing, and Do tells the
        // same state twice.
        if (GameData.selectedConquer != ConquerType.eUnknow) return;
        UserStarsAttribute.ResetStars(3);
        CommonTooltip.Instance!.ShowRuneWordsPanel(true);
        World.Run(0.2f);
        QVXPanel.GetPanel<CommonTooltipRuneWordsPanel>(CommonTooltip.runeWordsPanel)!.Select?.OnHintButtonClick(0);
        CommonTooltip.Instance.ShowRuneWordsPanel(false);
    }

    private static void BuyPerk()
    {
        CommonTooltip.Instance!.ShowCarryOverPanel(true);
        World.Run(0.2f);
        QVXPanel.GetPanel<CommonTooltipCarrayOverPanel>(CommonTooltip.carryOverPanel)!.Owner.All<CarryOverUIItem>().First().OnUpgradBtnClick();
        CommonTooltip.Instance.ShowCarryOverPanel(false);
    }

    /// <summary>
    /// False as well while there is no CommonTooltip yet, so it can be polled from the first frame
    /// of a scene.
    /// </summary>
    private static bool IsOpen() => CommonTooltip.Instance is { loading.isShowingLoading: false };

    /// <summary>What the player has before his run begins.</summary>
    private static string Present() => Describe(0, GameData.userProperty!.goldCoins, UserStarsAttribute.GetAllStarNums(),
        PropUIManager.GetPropsTypeList(), GameData.selectedConquer, GodAttribute.curGod?.type ?? GodType.eUnkonw);

    /// <summary>The same, as the next start finds it: somebody at the entry may have paid him since.</summary>
    private static string Saved()
    {
        var stored = Preferences.GetString("QVXStash") is { Length: > 0 } text ? QVXStash.ParseToObject(CommonUtils.DecryptData(text)) : null;
        var (floor, hero) = (stored?.gameStash, stored?.heroStash);
        return Describe(floor?.curLvl ?? 0, SteamWork.cloudData!.coins, SteamWork.cloudData.starList!.Sum(static stone => stone.starNums),
            hero?.propTypeList ?? [], floor?.conquerType ?? 0, hero?.curGodType ?? GodType.eUnkonw);
    }

    /// <summary>
    /// The test reads the floor between "floor " and the next comma: "is: floor 3, 120 gold" gives
    /// 3. Goods, perks and gift are looked up here for both callers, and stored goods of 20
    /// characters or more are left out.
    /// </summary>
    private static string Describe(int floor, int gold, int stones, List<PropType> props, ConquerType word, GodType god)
    {
        var goods = StockedShopPanel.TownKeys.Select(static key => Preferences.GetString(key)).Where(static one => one.Length < 20);
        int perks = CarryOverAttribute.GetCarryOverList()!.Sum(static perk => perk.curLevel);
        return $"floor {floor}, {gold} gold, {stones} stones, goods {string.Join('+', goods)}, perks {perks}, " +
            $"props {string.Join('+', props)}, {word}, {god}, gift {Preferences.GetInt("diedLevel")}";
    }

    private static void Say(string when, string what)
    {
        // Flushed at once, because a killed process writes nothing more and the test relies on the
        // last line told.
        Console.Out.WriteLine($"{when}: {what}");
        Console.Out.Flush();
    }
}
