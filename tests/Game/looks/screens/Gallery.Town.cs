/*
 * Walks the parts of the game outside the dungeon: logos, comic and title, the main menu with its
 * windows, the gatehouse and the temple. Each walk sets up global state first (GameData,
 * Preferences, the score tables), then loads the scene or opens the window that displays it, and
 * calls Show once things have settled. Where a window looks different with and without data, the
 * empty view is taken before the data is written. ShowWindow and ShowOffers hold the click, wait
 * and show sequence that the walks share.
 */
using System.Globalization;
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

// Outside the dungeon.
public abstract partial class Gallery
{
    private void ShowStart()
    {
        GameStart.Begin();
        World.Run(1.5f);
        Show("logo_1");
        // Times add up: the second logo is taken 3.7 seconds after the start.
        World.Run(2.2f);
        Show("logo_2");
        Go(GameData.GetCartoonLevelName());
        var comic = Find<CartoonScene>();
        for (int i = 0; i < comic.cartoons.Length; i++)
        {
            // Waits for the picture to be fully faded in, at most 10 seconds, instead of relying
            // on a fixed time. Pictures are taken in the order of the array, so they have to
            // appear in that order.
            World.RunUntil(() => comic.cartoons[i].Owner.Need<Widget>().Alpha == 1, 10);
            World.Run(0.5f);
            Show($"comic_{i + 1}");
        }
        World.RunUntil(() => comic.label.Owner.IsShown, 20);
        World.Run(3);
        Show("comic_end");
        Go(GameData.GetGameLogoLevelName());
        World.Run(2);
        Show("title");
    }

    private void ShowTown()
    {
        GameData.InitConfigMap();
        // The map has to be there before an entry can be set, hence InitConfigMap first. The
        // address is fixed so that the text doesn't depend on the configuration.
        GameData.configMap!["support_mail"] = "crypt@example.org";
        GameData.hasTutorialForceShowed = false;
        Begin(GameData.GetMainLevelName());
        Show("newcomer");
        // From here on the menu is that of somebody who has played: the tutorial is done and a
        // paused run on floor 3 lies in the stash. The scene is loaded again afterwards, so that
        // the menu is built from these values.
        GameData.hasTutorialForceShowed = true;
        Preferences.SetString("QVXStash", CommonUtils.EncryptData(new QVXStash { gameStash = new() { curLvl = 3 } }.ChangeToString()));
        Preferences.SetInt("GamePause", 1);
        Go(GameData.GetMainLevelName());
        Show("menu");
        ShowHovers("hover");
        ShowWindow("scores_empty", "cm_leaderboards", "cm_back");
        // Ten rows with falling scores: the first has 98,765 points and level 50, the last 17,765
        // points and level 14. The mode cycles through 1, 2 and 3, while hero and conquer type run
        // from 1 to 10.
        for (int i = 0; i < 10; i++)
        {
            new BattleScoresAttribute
            {
                scores = 98_765 - 9_000 * i, heroId = 1 + i, level = 50 - 4 * i, sceneMode = (SceneMode)(1 + i % 3), conquerType = (ConquerType)(1 + i),
            }.InsertDataToDb();
        }
        ShowWindow("scores", "cm_leaderboards", "cm_back");
        ShowWindow("credits", "cm_credits", "cm_back");
        ShowDialog("settings", static () => Dialogs.ShowSetting(true));
        // Unlocks those whose number is divisible by 3, so that the list shows a mixture of open
        // and locked ones.
        foreach (var achievement in Enum.GetValues<AchType>().Where(static one => (int)one % 3 == 0))
            GameService.Unlock(GameService.AchievementId(achievement));
        ShowDialog("achievements", static () => Dialogs.ShowAchievements(true));
        ShowDialog("achievements_middle", static () =>
        {
            Dialogs.ShowAchievements(true);
            // The list gets a moment to be laid out before it is scrolled. A share of 0.5 is the
            // middle and 1 the end.
            World.Run(0.1f);
            Panel<AchievementsPanel>(CommonTooltip.achievementsPanel).list.Share = new Vector2(0, 0.5f);
        });
        ShowDialog("achievements_end", static () =>
        {
            Dialogs.ShowAchievements(true);
            World.Run(0.1f);
            Panel<AchievementsPanel>(CommonTooltip.achievementsPanel).list.Share = new Vector2(0, 1);
        });
        ShowDialog("boards_empty", static () => Dialogs.ShowLeaderboards(true));
        foreach (var mode in (SceneMode[])[SceneMode.eNormal, SceneMode.eNightmare, SceneMode.eHell])
        {
            // Each of the three boards gets the same ten runs, scored like the local rows above.
            for (int i = 0; i < 10; i++)
            {
                var run = new LeaderboardInfo { scores = 98_765 - 9_000 * i, heroType = (HeroType)(1 + i), reachedLevel = 50 - 4 * i };
                GameService.Submit(GameService.BoardId(mode)!, run);
            }
        }
        ShowDialog("boards", static () => Dialogs.ShowLeaderboards(true));
        ShowDialog("new_run", () => Click("cm_start"));
        // The question is only looked at: ShowDialog closes it without an answer, so no action is
        // passed.
        ShowDialog("language", static () => Dialogs.Ask(Localization.Get("at_confirm_change_language"), null!));
        Dialogs.ShowExitGameTip(true);
        World.Run(0.4f);
        Show("leave");
        Dialogs.ShowExitGameTip(false);
    }

    private void ShowGatehouse()
    {
        Begin(GameData.GetMainLevelName());
        GameData.userProperty!.goldCoins = 12_345;
        foreach (var stones in GameData.starList!) stones.starNums = 12;
        // Gold and stones are set before the scene is loaded, so that it shows them from the
        // start.
        Go(GameData.GetGorvathShopLevelName());
        Show("gatehouse");
        ShowHovers("hover");
        Find<ShopScene>().OnSelectHero();
        World.Run(0.4f);
        var heroes = Find<MainSceneSelectHeroPanel>();
        foreach (var hero in heroes.heroParent.All<MainSceneHeroButton>())
        {
            if (hero.CommingSoon) continue;
            heroes.Select = hero;
            // Brings the hero near the middle by starting two places before him, kept between 0
            // and 10: index 5 scrolls to 3, index 1 to 0, and index 14 to 10 instead of 12.
            heroes.carousel.GoToIndex(Math.Clamp(hero.index - 2, 0, 10), false);
            World.Run(0.6f);
            // The number shown is the index plus one. Heroes 1, 5, 10 and 15 stand for the rest,
            // whose views are marked as one of many.
            Show(string.Create(CultureInfo.InvariantCulture, $"hero_{hero.index + 1:00}"), isOneOfMany: hero.index is not (0 or 4 or 9 or 14));
        }
        heroes.OnCloseBtnClick();

        Dialogs.ShowCarryOverPanel(true);
        World.Run(0.4f);
        Show("perks");
        Dialogs.ShowCarryOverPanel(false);

        // Unlocked before the panel opens, so that it shows the words as known.
        foreach (var word in GameData.conquerBaseMap!.Values) word.isUnlock = true;
        Dialogs.ShowRuneWordsPanel(true);
        World.Run(0.4f);
        var words = Panel<CommonTooltipRuneWordsPanel>(CommonTooltip.runeWordsPanel);
        for (int i = 0; i < words.carousel.scroll.Content.Children.Count; i++)
        {
            words.carousel.GoToIndex(i, false);
            World.Run(0.8f);
            // The first two words count as views of their own, the later ones as more of the same.
            Show($"rune_word_{i + 1}", isOneOfMany: i > 1);
        }
        Dialogs.ShowRuneWordsPanel(false);

        BackpackInit.Show(BackpackType.ePropShop);
        World.Run(0.4f);
        Show("prop_shop");
        ShowOffers("prop_shop", Panel<BackpackPropShopPanel>(BackpackInit.propShopPanel).saleList.Select(static one => one.Owner));
        BackpackInit.Close(false);
    }

    private void ShowTemple()
    {
        Begin(GameData.GetMainLevelName());
        GameData.userProperty!.goldCoins = 12_345;
        Go(GameData.GetGorvathShopLevelName());
        // One god stays locked for the first look, so that the temple and the god_unheard dialog
        // show that state. The flags are set before the temple is loaded; all are unlocked right
        // after.
        foreach (var god in GameData.godMap!.Values) god.isUnlock = god.type != GodType.eGodOfEvil;
        Go(GameData.GetGorvathGodLevelName());
        Show("temple");
        ShowHovers("hover");
        var temple = Find<GodSelectScene>();
        ShowDialog("god_unheard", () => temple.OnGodClickByType(GodType.eGodOfEvil));
        foreach (var god in GameData.godMap.Values) god.isUnlock = true;
        // The key loses the six characters of "eGodOf", so eGodOfRock is shown as god_Rock, the
        // only one not marked as one of many.
        foreach (var god in GameData.godMap.Keys)
            ShowDialog($"god_{god}"[0..4] + $"{god}"[6..], () => temple.OnGodClickByType(god), isOneOfMany: god != GodType.eGodOfRock);
        foreach (bool isKnown in (bool[])[false, true])
        {
            // The count is read anew by the clicks that follow, so 0 gives the closed dialogs and
            // 1 the open ones without loading the scene again.
            Preferences.SetInt("WiKilledCounts", isKnown ? 1 : 0);
            ShowDialog(isKnown ? "endless" : "endless_closed", temple.OnEndlessClick);
            ShowDialog(isKnown ? "sinking" : "sinking_closed", temple.OnDisappearClick);
        }
        GameData.selectedConquer = ConquerType.eInfiniteMode;
        ShowDialog("sinking_barred", temple.OnDisappearClick);
        // Put back at once, since the choice is global and the steps below want none.
        GameData.selectedConquer = ConquerType.eUnknow;
        // Copied to a list first, because a click may change the tree that is being searched.
        foreach (var level in World.Roots.SelectMany(static root => root.All<HardLevelSelectButton>()).ToList())
        {
            level.OnClick();
            World.Run(0.5f);
            Show($"difficulty_{level.mode}"[..11] + $"{level.mode}"[1..], isOneOfMany: true);
        }
        // Opening takes two steps here: the god's box has to be up before its button can be
        // pressed. ShowDialog then shows what the press brings up and closes it, which leaves the
        // temple with a chosen god for the last view.
        ShowDialog("first_worship", () =>
        {
            temple.OnGodClickByType(GodType.eGodOfRock);
            World.Run(0.3f);
            Panel<CommonTooltipGodBox>(CommonTooltip.selectBox).OnBelieveBtnClick();
        });
        Show("temple_chosen");
    }

    /// <summary>Opens it by the menu and closes it by its own button.</summary>
    private void ShowWindow(string name, string entry, string back)
    {
        Click(entry);
        World.Run(0.4f);
        Show(name);
        Click(back);
        // Lets the menu return before the caller clicks the next entry.
        World.Run(0.3f);
    }

    private void ShowOffers(string name, IEnumerable<SceneObject> offers)
    {
        int place = 0;
        // Hidden offers are dropped before counting, so the numbers have no gaps. The list is
        // fixed before the first click, as clicking may show or hide others.
        foreach (var offer in offers.Where(static one => one.IsShown).ToList())
        {
            Click(offer.WorldPosition);
            World.Run(0.3f);
            // The place is raised before it is compared, so only the first offer has isOneOfMany
            // false.
            Show($"{name}_{++place}", isOneOfMany: place > 1);
        }
    }
}
