/*
 * Assembles the whole page as a tree of scene objects and gives Hero the labels, bars and buttons
 * it works with. Build adds the rails, then calls a helper for each part; the parts needed by Hero
 * come back as return values and go into its initializer. PageLayout gets a place for each part,
 * often one for a wide screen and another for a narrow one. The page keeps no static state, so
 * each call of Build yields a separate tree.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// The page beside the board: the way down on the left, the hero on the right. It lives as long as the run. Split by what
/// stands on it.
/// </summary>
public static partial class BattlePage
{
    private const float Portrait = 78;

    public static SceneObject Build()
    {
        var page = new SceneObject("battle_page_new") { Layer = UI.PageLayer };
        var layout = page.Add<PageLayout>();
        // A place is x, y and scale. The default has a scale of 0, which leaves a part out, so
        // just one of these two rails shows in either layout.
        layout.Add("rail", static isWide => isWide ? new(234, 0, 1) : default).Add(new Sprite("frame_rail", 201, 360) { IsSliced = true });
        layout.Add("narrow_rail", static isWide => isWide ? default : new(194, -12, 1)).Add(new Sprite("frame_rail", 123, 356) { IsSliced = true });
        AddWay(layout);
        var (avatar, level) = AddPortrait(layout);
        var (life, exp) = AddLife(layout);
        AddSouls(layout);
        var mana = AddMana(layout);
        AddSkills(layout);
        AddProps(layout);
        var names = layout.Add("names", static isWide => isWide ? new(284, 157, 1) : new(194, 151, 0.9f));
        var states = layout.Add("states", static isWide => isWide ? new(252, 82, 1) : new(140, -181, 0.76f)).Add<StateIcons>();
        // Several members are filled by calls that build their part on the spot, so the order of
        // the members is also the order in which those parts join the layout.
        var hero = page.AddNode("hero").Add(new Hero
        {
            nameLabel = AddName(names, TextKind.Title, 0, 13),
            classLabel = AddName(names, TextKind.Small, -12, 8.5f),
            avatarSprite = avatar,
            lvlSprite = level,
            hpBar = life.Bar,
            hpLabel = life.Text,
            hpHighlightObj = life.Full,
            expBar = exp,
            mpBar = mana.Bar,
            mpLabel = mana.Text,
            mpHighlightObj = mana.Full,
            attackLabel = AddMedal(layout, "medal_attack", static () => GameMacro.PageAttack, "cm_hud_attack"),
            armorLabel = AddMedal(layout, "medal_armor", static () => GameMacro.PageArmor, "cm_hud_armor"),
            coinLabel = AddCounter(layout, "coin", static () => GameMacro.PageCoins, UI.Money),
            keyLabel = AddCounter(layout, "key", static () => GameMacro.PageKeys, UI.Cream),
            tipsLabel = AddTips(page),
            buffGrid = states.Buffs,
            debuffGrid = states.Debuffs,
            bagBtn = AddHeadButton(layout, "bag_btn", 0, static button => button.OnBagButtonClick(), "cm_hud_bag"),
            switchWeaponBtn = AddHeadButton(
                layout, "shift_btn_1_addtive", 1, static button => button.OnSwitchButtonClick(), "cm_hud_switch", "cm_hud_switch_detail"),
            prayBtn = AddButton(layout, "pray_btn", 3, "cm_hud_pray", "cm_hud_pray_detail"),
            switchDisplay = AddSwitchDisplay(layout),
        });
        // The handler is a method of hero, which did not exist yet while its initializer was
        // making the button.
        hero.prayBtn.Clicked = hero.OnPrayBtnClick;
        // Hero holds no reference to this button, so it is made outside the initializer. It still
        // fills place 2, between the other buttons.
        AddHeadButton(layout, "button_setting", 2, static button => button.OnPauseButtonClick(), "cm_hud_menu");
        return page;
    }

    private static (Sprite Avatar, Sprite Level) AddPortrait(PageLayout layout)
    {
        // This is 78 / 2 - 3 = 36. The level sign is 21 wide and centred there, so it juts 7.5 out
        // of the card at the upper left.
        const float corner = Portrait / 2 - 3;
        var card = layout.Add("portrait", static () => GameMacro.PagePortrait);
        card.Add(new Sprite("frame_card", Portrait, Portrait) { IsSliced = true });
        card.Add<HitBox>();
        card.Add(new BattlePageCommonButton { clickMethod = static button => button.OnHeroAvatarClick() });
        card.Add(HoverTip.Of("cm_hud_you", "cm_hud_you_detail"));
        // FallingPortrait gets a node of its own, so whatever it does to its owner leaves the
        // card, its hit area and the level sign alone.
        var fallen = card.AddNode("fallen");
        var picture = fallen.AddSprite("hero_5", 0, 0, Portrait - 10, Portrait - 10);
        fallen.Add(new FallingPortrait { picture = picture });
        return (picture, card.AddSprite("lv_bg_back_1", -corner, corner, 21, 21));
    }

    private static Label AddName(SceneObject names, TextKind kind, float y, float size)
    {
        var label = names.AddText("", kind, 0, y);
        // Names differ in length, so a long one shrinks to fit 80 on a single line and does not
        // push into the line below.
        label.Style = label.Style with { Size = size, Fit = TextFit.Shrink, Width = 80, MaxLines = 1 };
        return label;
    }

    private static ((ProgressBar Bar, Label Text, SceneObject Full) Life, Sprite Exp) AddLife(PageLayout layout)
    {
        const float width = 176, height = 15, thin = 6;
        var part = layout.Add("life", static isWide => PlaceOfLife(isWide, 0.62f));
        var rail = part.AddFrame("frame_bar", 0, 0, width, height).Owner;
        rail.Add<HitBox>();
        rail.Add(HoverTip.Of("cm_hud_life", "cm_hud_life_detail"));
        rail.AddFrame("bar_blood", 0, 0, width, height).Owner.Name = "fill";
        var full = rail.AddFrame("bar_full", 0, 0, width + 1, height + 1).Owner;
        rail.AddSprite("mark_heart", 1 - width / 2, 0, height + 5, height + 5);
        var text = layout.Add("life_left", static isWide => PlaceOfLife(isWide, 1)).AddText("", TextKind.Number); // as large beside a short bar
        text.Style = text.Style with { Size = 12 };
        // The thin bar is centred at 3 - 15 = -12 and 6 high, so it begins 1.5 below the lower
        // edge of the life bar.
        var exp = part.AddFrame("frame_bar", 0, 3 - height, width, thin).Owner;
        exp.Add<HitBox>();
        exp.Add(new HoverTip { Text = static () => HoverTip.Compose(Localization.Get("cm_hud_exp"), Hero.GetCurHero()?.TellExp() ?? "") });
        // The ProgressBar is added once its "fill" child exists, as in AddBottle. Experience has
        // no ProgressBar, so Hero receives the bare sprite.
        return ((rail.Add<ProgressBar>(), text, full), exp.AddFrame("bar_exp", 0, 0, width, thin));
    }

    /// <summary>
    /// Bar and number share this spot and differ only in the narrow scale. At 0.62 the bar of 176
    /// becomes about 109 and fits the narrow rail of 123, while the number stays at 1 and can be
    /// read.
    /// </summary>
    private static Vector3 PlaceOfLife(bool isWide, float narrowScale) => isWide ? new(236, 61, 1) : new(195, 34, narrowScale);

    /// <summary>A value at a corner of the portrait.</summary>
    private static Label AddMedal(PageLayout layout, string sprite, Func<Vector2> place, string key)
    {
        // The sprite name also names the part in the layout, so two medals need different sprites
        // to be told apart.
        var medal = layout.Add(sprite, place);
        medal.Add(new Sprite(sprite, 26, 26));
        medal.Add<HitBox>();
        medal.Add(HoverTip.Of(key, key + "_detail"));
        var text = medal.AddText("", TextKind.Number);
        text.Style = text.Style with { Size = 12, Fit = TextFit.Shrink, Width = 22, MaxLines = 1, Align = TextAlign.Center };
        return text;
    }

    /// <param name="place">Two rows of two, or one of four.</param>
    private static UIButton AddButton(PageLayout layout, string sprite, int place, string key, string detail = "")
    {
        // Place counts from 0, and the division drops the remainder. Place 3 is column 1 and row 1
        // on a wide page, at x = 277 + 36 = 313 and y = -2 - 36 = -38; on a narrow one it is the
        // last in the row, at 152 + 84 = 236.
        var part = layout.Add(sprite, isWide => isWide ? new(277 + place % 2 * 36, -2 - place / 2 * 36, 1) : new(152 + place * 28, 8, 0.78f));
        var button = part.AddIconButton(sprite, 0, 0, size: 32);
        button.Owner.Add(HoverTip.Of(key, detail));
        return button;
    }

    /// <summary>
    /// The click goes through a HeadUI on the button's object, which is passed to the handler. The
    /// handlers can therefore be static and need no hero, unlike that of the pray button.
    /// </summary>
    private static UIButton AddHeadButton(PageLayout layout, string sprite, int place, Action<HeadUI> clicked, string key, string detail = "")
    {
        var button = AddButton(layout, sprite, place, key, detail);
        button.Owner.Add(new HeadUI { clickMethod = clicked });
        return button;
    }

    /// <summary>Over the buttons, which stay usable.</summary>
    private static BattlePageSwitchWeaponDisplay AddSwitchDisplay(PageLayout layout)
    {
        var display = BattlePageSwitchWeaponDisplay.Build(46);
        // Both places are the middle of the four buttons from AddButton: (277 + 313) / 2 = 295 and
        // (-2 - 38) / 2 = -20 when wide, (152 + 236) / 2 = 194 when narrow. Move them together.
        display.SetParent(layout.Add("drawn_weapon", static isWide => isWide ? new(295, -20, 1) : new(194, 8, 0.7f)));
        return display.Need<BattlePageSwitchWeaponDisplay>();
    }
}
