/*
 * Plays the stay in town through the same clicks as the rest of the run. Spend comes first and
 * pays for a hero, perks, a rune word and the shop in that order, so earlier errands have first
 * claim on the gold. An errand whose window does not open is passed over. Descend then goes
 * through two scenes, and there a missing button or a scene that does not load ends in a
 * StuckException.
 */
using Gorvath.Engine;
using Keys = Gorvath.Engine.Key;

namespace Gorvath.Benchmark;

/// <summary>What he does between two runs: spends what he has, chooses a hero and goes down.</summary>
internal sealed class Town(Hand hand, Chance choice)
{
    /// <summary>
    /// Gold he must have before he tries to buy any hero; the hero's own row is not asked for a
    /// price.
    /// </summary>
    private const int HeroPrice = 6000;

    /// <summary>Dearer levels of perks wait until no hero is for sale.</summary>
    private const int DearPerk = 900;

    private static IEnumerable<HeroAttrClone> Heroes => GameData.heroBaseList ?? [];

    public static int FreeHeroes => Heroes.Count(static hero => hero.isUnlock);

    public static int PerkLevels => CarryOverAttribute.GetCarryOverList()?.Sum(static perk => perk.curLevel) ?? 0;

    /// <summary>Levels of perks as a gift, the cheapest first.</summary>
    public static void GivePerks(int levels)
    {
        // The cheapest is sought anew for each level, because a perk's next level has its own
        // cost. When no perk is incomplete MinBy gives null and the loop ends, so int.MaxValue
        // simply means all of them.
        for (; levels > 0 && CarryOverAttribute.GetUncompleteList(null).MinBy(static perk => perk.groupList![perk.curLevel].cost) is { } perk; levels--)
            perk.Unlock();
    }

    /// <summary>True when something was bought.</summary>
    public bool Spend(HeroType wanted)
    {
        int gold = Sight.Gold, stones = UserStarsAttribute.GetAllStarNums();
        ChooseHero(wanted);
        BuyPerks();
        SpeakRuneWord();
        // Half of what the earlier errands have left: with 1000 gold still there, Trade is given
        // 500.
        if (Open("cm_prop_shop", static () => BackpackInit.isOpen)) new Trade(hand, Sight.Gold / 2).Visit();
        return Sight.Gold < gold || UserStarsAttribute.GetAllStarNums() < stones;
    }

    /// <summary>Through the temple to the first floor.</summary>
    public void Descend(GameMode mode, SceneMode difficulty)
    {
        Go("cm_go_on", GameData.GetGorvathGodLevelName());
        hand.Click(World.Roots.SelectMany(static root => root.All<HardLevelSelectButton>()).FirstOrDefault(one => one.mode == difficulty)?.Owner);
        if (mode == GameMode.eNormal)
        {
            Go("cm_descend", GameData.GetGorvathLevelName());
            return;
        }
        if (!hand.Click(mode == GameMode.eInfinite ? "cm_endless_mode" : "cm_broken_mode")) throw new StuckException("there is no other way down");
        World.Run(0.3f);
        Go("cm_confirm", GameData.GetGorvathLevelName());
    }

    /// <summary>
    /// Clicks the button with this text key and waits for the scene; a second miss is fatal.
    /// </summary>
    public void Go(string button, string scene)
    {
        bool isGone = hand.Click(button);
        if (!isGone) World.Run(1); // a window that has just closed still covers it
        if (!isGone && !hand.Click(button)) throw new StuckException($"nothing on the screen says \"{Localization.Get(button)}\"");
        Arrive(scene);
    }

    /// <summary>
    /// The scene may be the one he is already in, as when a new hero reloads the shop. The pause
    /// before the check keeps the old one from passing for the new.
    /// </summary>
    private static void Arrive(string scene)
    {
        World.Run(0.5f);
        if (!World.RunUntil(() => GameScenes.IsLoaded(scene) && CommonTooltip.GetInstance() is not { loading.isShowingLoading: true }, 30))
            throw new StuckException($"{scene} does not open");
        World.Run(0.2f);
    }

    private void ChooseHero(HeroType wanted)
    {
        if (Sight.Gold >= HeroPrice && Heroes.FirstOrDefault(static hero => hero is { isUnlock: false, buyToUnlock: true }) is { } forSale)
            Pick(forSale, isBought: true);
        // Read after the purchase, so a hero just bought is among them. A wanted hero who is not
        // free, or none wanted, leaves it to chance.
        HeroAttrClone[] free = [.. Heroes.Where(static hero => hero.isUnlock)];
        Pick(free.FirstOrDefault(hero => hero.heroType == wanted) ?? choice.Pick(free), isBought: false);
    }

    private void Pick(HeroAttrClone hero, bool isBought)
    {
        if (!Open("cm_heroes", static () => ShopScene.GetInstance()!.selectHeroPanel.Owner.IsShown)) return;
        var panel = ShopScene.GetInstance()!.selectHeroPanel;
        var card = panel.Owner.All<MainSceneHeroButton>().First(one => one.heroAttr?.id == hero.id);
        // Up to 16 steps left, then up to 16 right; each way ends early when the card can be
        // clicked or the arrow can't.
        foreach (var arrow in (SceneObject[])[panel.carousel.btnLeft.Owner, panel.carousel.btnRight.Owner])
        {
            for (int steps = 0; steps < 16 && !Hand.Reaches(card.Owner) && hand.Click(arrow); steps++) World.Run(0.4f);
        }
        hand.Click(card.Owner);
        if (isBought && hand.Click(panel.buyBtnObj.Owner))
        {
            World.Run(0.5f);
            hand.Click("cm_confirm");
            World.Run(0.5f);
        }
        // Worked out before the start button is clicked, as that may change the active hero. Only
        // a change of hero is followed by a wait for the shop to load.
        bool isNew = card.heroAttr!.isUnlock && hero.id != HeroDatabase.GetActiveHeroId(GameData.talvoId); // the panel has read its rows anew
        hand.Click(panel.startButton.Owner);
        if (isNew) Arrive(GameData.GetGorvathShopLevelName());
        World.Run(0.2f);
    }

    /// <summary>The cheapest level first.</summary>
    private void BuyPerks()
    {
        if (!Open("cm_carry_over", static () => Panel<CommonTooltipCarrayOverPanel>(CommonTooltip.carryOverPanel) != null)) return;
        var panel = Panel<CommonTooltipCarrayOverPanel>(CommonTooltip.carryOverPanel)!;
        bool isSaving = Heroes.Any(static hero => hero is { isUnlock: false, buyToUnlock: true });
        // The items are gathered again after each purchase, since prices and buttons change with
        // it. While a hero is for sale, a level at 900 is still bought and one at 901 waits.
        while (panel.Owner.All<CarryOverUIItem>().Where(IsWanted).MinBy(PriceOf) is { } next)
        {
            int gold = Sight.Gold;
            // Twenty notches one way, then twenty back, until the button comes into view.
            for (int notches = 0; notches < 40 && !Hand.Reaches(next.upgradeBtn.Owner); notches++) Hand.Turn(panel.scroll.Owner, notches < 20 ? -1 : 1);
            // Gold that has not moved means nothing was bought; without the throw the same perk
            // would be picked for ever.
            if (!hand.Click(next.upgradeBtn.Owner) || Sight.Gold == gold) throw new StuckException($"the perk {next.Attr!.name} can't be bought");
            World.Run(0.1f);
        }
        hand.Press(Keys.Escape);

        bool IsWanted(CarryOverUIItem item) => item.upgradeBtn is { IsUsable: true, Owner.IsShown: true } && !(isSaving && PriceOf(item) > DearPerk);
    }

    /// <summary>
    /// The current level is the index of the next one: at level 0 the first entry is the price. A
    /// finished perk has no such entry, so IsWanted asks for a usable button first.
    /// </summary>
    private static int PriceOf(CarryOverUIItem item) => item.Attr!.groupList![item.Attr.curLevel].cost;

    /// <summary>Gold is what he lacks most; else one that spares him fights.</summary>
    private void SpeakRuneWord()
    {
        // In order of preference: the lower index wins below.
        ConquerType[] liked = [ConquerType.eCoinBoost, ConquerType.eLucky];
        if (GameData.selectedConquer != ConquerType.eUnknow) return;
        if (!Open("cm_rune_words", static () => Panel<CommonTooltipRuneWordsPanel>(CommonTooltip.runeWordsPanel) != null)) return;
        World.Run(0.2f);
        var panel = Panel<CommonTooltipRuneWordsPanel>(CommonTooltip.runeWordsPanel)!;
        var word = panel.Owner.All<RuneWordUIItem>().Where(item => Array.IndexOf(liked, item.Attr!.type) >= 0 && item.CheckMorvaneEnough())
            .MinBy(item => Array.IndexOf(liked, item.Attr!.type));
        if (word != null)
        {
            for (int steps = 0; steps < 12 && !Hand.Reaches(word.button.Owner) && hand.Click(panel.carousel.btnRight.Owner); steps++) World.Run(0.5f);
            if (hand.Click(word.button.Owner)) World.Run(0.3f);
            if (hand.Click("cm_confirm")) World.Run(0.3f);
        }
        // Escape is pressed only while the panel still shows, so that it does not go to the town
        // behind it.
        if (panel.Owner.IsShown) hand.Press(Keys.Escape);
    }

    /// <summary>
    /// False when the place can't be clicked or its window is not there after 0.3 seconds. Callers
    /// rely on true before they use the panel without a null check.
    /// </summary>
    private bool Open(string place, Func<bool> isOpen)
    {
        if (!hand.Click(place)) return false;
        World.Run(0.3f);
        return isOpen();
    }

    /// <summary>
    /// A panel that exists but is hidden counts as none.
    /// </summary>
    private static T? Panel<T>(string path) where T : QVXPanel => QVXPanel.GetPanel<T>(path) is { Owner.IsShown: true } panel ? panel : null;
}
