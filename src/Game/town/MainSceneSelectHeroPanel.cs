/*
 * Lets the player look through the heroes, choose one or buy one. Each time the panel is enabled,
 * ShowHeroes reads the heroes anew, makes the cards on the first occasion and sets Select, and
 * then the carousel starts at that card. Clicks, the pad and a purchase all go through Select,
 * whose setter moves the highlight and calls Show to fill the texts, values and buttons. Buying
 * takes two steps: OnBuyHeroBtnClick asks, and OnHintButtonClick receives the answer and pays.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The carousel of heroes: five at a time, what the chosen one can do, and his price if he is for sale.</summary>
public sealed partial class MainSceneSelectHeroPanel : JoyStickComponent, IJoyStickPanel, IHintTarget
{
    private const int HeroPrice = 6000;
    private const float mItemWidth = 90;
    private const int mMaxItemPerView = 5;
    private const string Hidden = "?";

    public required SceneObject heroParent;
    public required Carousel carousel;
    public required ScrollView detailScrollView;
    public required UIButton buyBtnObj, startButton;

    /// <summary>In the place of the price, for a hero who can't be bought.</summary>
    public required SceneObject buyBtnBg;
    public required Label unlockLabel, descriptionLabel, priceLabel;
    public required Label lifeLabel, manaLabel, strengthLabel, dexLabel, intlligenceLabel, stamaLabel;
    public required Label damageLabel, hitLabel, criticalLabel, luckLabel, armorLabel, dodgeLabel, blockLabel, resLabel;

    /// <summary>What he can do from the start.</summary>
    public required Sprite skillSprite;
    public required Label skillLabel;

    /// <summary>
    /// Set by Show and read by the tooltip when it asks for its text; null for a locked hero or one
    /// without a default skill, which also hides the picture.
    /// </summary>
    private HeroSkillAttribute? firstSkill;
    private MainSceneHeroButton[] mHeros = [];
    private MainSceneHeroButton? mSelect;

    public MainSceneHeroButton? Select
    {
        get => mSelect;
        set
        {
            // Refused before anything changes, so the earlier choice stays lit.
            if (value is { CommingSoon: true }) return;
            // There is no early exit when the same card is set again: the highlight goes off and
            // on, and the details are written anew. ShowHeroes and the purchase use this as a
            // refresh.
            mSelect?.selectSprite.Owner.SetActive(false);
            mSelect = value;
            if (value is null) return;
            value.selectSprite.Owner.SetActive(true);
            if (value.heroAttr is { } hero) Show(hero);
            detailScrollView.ResetOffset();
        }
    }

    public void OnSelectClick()
    {
        // A locked hero, a place without data or no choice at all only gives the sound for a wrong
        // move.
        if (mSelect is not { CommingSoon: false, heroAttr: { isUnlock: true } hero })
        {
            AudioManager.GetInstance()?.PlayWrong();
            return;
        }
        // The active hero needs no restart, so choosing him just closes the window; another
        // becomes active in the callback given to Restart.
        if (hero.id == HeroDatabase.GetActiveHeroId(GameData.talvoId)) OnCloseBtnClick();
        else Hero.Restart(true, () => HeroDatabase.SetActiveHero(GameData.talvoId, hero.id));
    }

    public void OnCloseBtnClick() => Owner.SetActive(false);

    /// <summary>Nothing in the game costs more.</summary>
    public void OnBuyHeroBtnClick()
    {
        if (mSelect?.heroAttr is not { isUnlock: false } hero) return;
        CommonTooltip.Instance?.Ask(string.Format(Localization.Get("at_confirm_buy_hero"), hero.actorName, HeroPrice), this);
    }

    /// <summary>The answer: 0 pays.</summary>
    public void OnHintButtonClick(int index)
    {
        // The order matters: the coins are asked for last, after the answer is yes and the hero is
        // known to be still locked. A missing current hero or a refused payment ends here with
        // nothing unlocked.
        if (index != 0 || mSelect?.heroAttr is not { isUnlock: false } hero || Hero.GetCurHero()?.PickUpCoin(-HeroPrice, true) is not true) return;
        hero.Change2Unlock(true);
        // Assigning the same object again runs the card's setter, which takes off the lock.
        mSelect.heroAttr = hero;
        // Runs the setter again so that the buy button gives way to the choose button and the
        // hidden values appear.
        Select = mSelect;
        Log.Info($"hero {hero.id} is bought");
        GameData.userProperty?.UpdateDataToDb();
        SteamWork.SaveSoon(); // he was expensive
    }

    public void ProcessJoyStickInput()
    {
        if (GameControl.GetInstance() is not { } pad) return;
        if (pad.GetButtonDown(JoyStickControl.A) > 0) OnSelectClick();
        else if (pad.GetButtonDown(JoyStickControl.B) > 0) OnCloseBtnClick();
        else if (pad.GetButtonDown(JoyStickControl.LeftStickX) is not 0 and var way && mSelect != null) SelectBeside(way > 0 ? 1 : -1);
    }

    protected override JoyStickPanelPriority Band => JoyStickPanelPriority.eToolTip;

    protected override void OnEnabled()
    {
        // Must come before the carousel begins, which needs the number of cards and the index of
        // the chosen one.
        ShowHeroes();
        carousel.Begin(mHeros.Length, mSelect?.index ?? 0);
        base.OnEnabled();
    }

    /// <summary>Perks, stories and rune words change what a hero has: the rows are read anew each time, here and nowhere else.</summary>
    private void ShowHeroes()
    {
        var rows = GameData.heroBaseList = HeroAttrClone.GetAllHeros() ?? [];
        // Cards are made once and kept, so a later reading has to return at least as many heroes,
        // in the same order, for the indices below to fit.
        if (mHeros.Length == 0) mHeros = [.. Enumerable.Range(0, rows.Count).Select(AddCard)];
        foreach (var card in mHeros) card.heroAttr = rows[card.index];
        int active = HeroDatabase.GetActiveHeroId(GameData.talvoId);
        // An earlier choice outlives closing the window, and setting it again shows the fresh
        // data. The first time it falls to the active hero, or to nobody if his id is not in the
        // list.
        Select = mSelect ?? Array.Find(mHeros, card => card.heroAttr!.id == active);
    }

    private MainSceneHeroButton AddCard(int place)
    {
        var card = Templates.Make(() => MainSceneHeroButton.Build(this), heroParent);
        card.Name = $"hero_{place}";
        // Places 0 to 4 stand at -180, -90, 0, 90 and 180, so the first five are centred in the
        // strip.
        card.Position = new Vector2(mItemWidth * place - 180, 0);
        var hero = card.Need<MainSceneHeroButton>();
        hero.index = place;
        return hero;
    }

    private string TellSkill() => firstSkill is { } skill ? HoverTip.Compose(skill.skillName, skill.skillDetail, skill.GetSkillCost()) : "";

    private void SelectBeside(int step)
    {
        if (carousel.IsMoving) return; // it would not follow
        // Stops at both ends instead of going round. The caller has already checked that somebody
        // is selected.
        int wanted = Math.Clamp(mSelect!.index + step, 0, mHeros.Length - 1);
        // The strip moves only if the wanted card is outside the five in view. With index 2
        // showing 2 to 6, wanted 7 gives a range of 3 to 7 and so index 3; wanted 4 gives 0 to 4
        // and index 2 stays.
        carousel.GoToIndex(Math.Clamp(carousel.Index, wanted - mMaxItemPerView + 1, wanted), false); // so far that he can be seen
        Select = mHeros[wanted];
    }

    private void Show(HeroAttrClone hero)
    {
        string passive = HeroPassiveSkillAttribute.GetByHeroId(hero.id) is { } skill ? $"\n\n[ffb30e]{skill.detail}[-]" : "";
        string description = HoverTip.Compose(hero.actorName, hero.actorDetail) + passive; // the arrows may have moved his card away
        // An empty unlockDetail is what marks a locked hero as for sale; one with a text there
        // shows it as his condition and gets the locked frame instead of a price.
        bool isForSale = !hero.isUnlock && hero.unlockDetail == "";
        ShowValues(hero);
        firstSkill = hero.isUnlock ? HeroSkillBindTemplete.GetDefaultSkillList(hero.id).FirstOrDefault() : null;
        skillSprite.Owner.SetActive(firstSkill != null);
        (skillSprite.SpriteName, skillLabel.Text) = (firstSkill?.NormalSprite ?? "", firstSkill?.skillName ?? "");
        startButton.Owner.SetActive(hero.isUnlock);
        unlockLabel.Text = hero.isUnlock ? description : hero.unlockDetail;
        descriptionLabel.Text = description;
        descriptionLabel.Owner.SetActive(!hero.isUnlock);
        // The description hangs 8 units below the unlock text, or takes its place when that is
        // empty. The text must be set before its height is read.
        descriptionLabel.Owner.Position = unlockLabel.Owner.Position - new Vector2(0, unlockLabel.Text == "" ? 0 : unlockLabel.Height + 8);
        buyBtnObj.Owner.SetActive(isForSale);
        buyBtnBg.SetActive(!hero.isUnlock && !isForSale);
        if (!isForSale) return;
        priceLabel.Text = $"{HeroPrice}";
        // Without user data the comparison with null is false, so the button can't be used.
        buyBtnObj.IsUsable = GameData.userProperty?.goldCoins >= HeroPrice;
        priceLabel.Look = priceLabel.Look with { Color = buyBtnObj.IsUsable ? UI.Money : UI.Worse };
    }

    /// <summary>Nobody knows what a locked hero can do.</summary>
    private void ShowValues(HeroAttrClone hero)
    {
        // Worked on as a copy, so that the adjustment for two weapons stays out of the hero's own
        // data.
        var attr = hero.baseAttr.DeepClone<ActorAttribute>();
        var rates = attr.extAttr;
        var weapons = FirstWeapons(hero);
        if (weapons.Length > 1) Hero.HoldTwoWeapons(attr);
        void Fill(Label label, params int[] values) => label.Text = hero.isUnlock ? string.Join('/', values) : Hidden;
        void FillRate(Label label, params float[] values) =>
            label.Text = hero.isUnlock ? string.Join('/', values.Select(static rate => $"{rate:0%}")) : Hidden;
        // The highest blow: the actor's damage, the weapon's maximum and its bonus from the
        // attributes are summed first, then raised by the attack rate.
        int Blow(EquipAttribute weapon) =>
            Rates.ShareUp(attr.damage + weapon.maxATK + weapon.GetAttrBonus(attr.strength, attr.dex, attr.intelligence), 1 + rates.atkRate);
        // First the main hand, then the helping one; the slice below keeps as many as there are
        // weapons, so one weapon shows one rate and none leaves the label empty.
        float[] hits = [rates.hitRate + Hero.CalculateHitRateEx(attr.dex), rates.helpHandHitRate + Hero.CalculateHelpHandHitRateEx(attr.dex)];
        Fill(lifeLabel, GameData.GetLifeForHero(attr.hp));
        Fill(manaLabel, attr.magic);
        Fill(strengthLabel, attr.strength);
        Fill(dexLabel, attr.dex);
        Fill(intlligenceLabel, attr.intelligence);
        Fill(stamaLabel, attr.stamina);
        Fill(damageLabel, [.. weapons.Select(Blow)]);
        Fill(luckLabel, GameData.GetLuck(rates.mf));
        Fill(armorLabel, attr.maxDEF + FirstItems(hero).Sum(static item => item.maxDEF));
        FillRate(hitLabel, hits[..weapons.Length]);
        FillRate(criticalLabel, hero.criticalRate);
        FillRate(dodgeLabel, rates.dodgeRate + Hero.CalculateDodgeRateEx(attr.dex));
        FillRate(blockLabel, rates.blkRate);
        FillRate(resLabel, rates.resistRate + Hero.CalculateResistRateEx(attr.intelligence));
    }

    /// <summary>What he takes in hand: the first one, and another if either hand can hold that. The rest goes into the bag.</summary>
    private static EquipAttribute[] FirstWeapons(HeroAttrClone hero)
    {
        var weapons = FirstItems(hero).Where(static item => item.type == EquipType.eOffensive).ToArray();
        // Only the second weapon has to be eDualWield; the first is taken whatever its slot. Of
        // three weapons where just the third is eDualWield, the first and third are held. The
        // result has at most two entries, which the slice of hit rates relies on.
        return [.. weapons.Take(1), .. weapons.Skip(1).Where(static item => item.slot == EquipSlot.eDualWield).Take(1)];
    }

    /// <summary>Most of his attack and armor comes from them.</summary>
    private static IEnumerable<EquipAttribute> FirstItems(HeroAttrClone hero) =>
        hero.baseEquipList.Select(static id => GameData.equipBaseMap?.GetValueOrDefault(id)).OfType<EquipAttribute>();
}
