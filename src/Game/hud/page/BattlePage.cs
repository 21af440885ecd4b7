using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// The page beside the board: the way down on the left, the hero on the right. It lives as long as the run. Split by what
/// stands on it; <see cref="BattlePagePlaces"/> tells where.
/// </summary>
public static partial class BattlePage
{
    private const float Portrait = 78, RailHeight = 360;

    private static BattlePagePlaces Places => GameData.IsIOS169 ? BattlePagePlaces.Wide : BattlePagePlaces.Narrow;

    public static SceneObject Build()
    {
        var page = new SceneObject("battle_page_new") { Layer = UI.PageLayer };
        page.AddFrame("frame_rail", Places.RightRail.X, 0, Places.RightRail.Y, RailHeight);
        AddWay(page);
        var (avatar, level) = AddPortrait(page);
        var (life, exp) = AddLife(page);
        AddSouls(page);
        var mana = AddMana(page);
        AddSkills(page);
        AddProps(page);
        var hero = page.AddNode("hero").Add(new Hero
        {
            nameLabel = AddName(page, TextKind.Title, Places.Name, 13),
            classLabel = AddName(page, TextKind.Small, Places.Class, 8.5f),
            avatarSprite = avatar,
            lvlSprite = level,
            hpBar = life.Bar,
            hpLabel = life.Text,
            expBar = exp,
            mpBar = mana.Bar,
            mpLabel = mana.Text,
            attackLabel = AddMedal(page, "medal_attack", GameMacro.HeroAtkStart, "cm_hud_attack"),
            armorLabel = AddMedal(page, "medal_armor", GameMacro.HeroArmorStartX, "cm_hud_armor"),
            coinLabel = AddCounter(page, "coin", GameMacro.HeroCoinStart, UI.Money),
            keyLabel = AddCounter(page, "key", GameMacro.HeroKeyStart, UI.Cream),
            tipsLabel = AddTips(page),
            buffGrid = page.AddNode("buff_grid", Places.Buffs.X, Places.Buffs.Y),
            debuffGrid = page.AddNode("debuff_grid", Places.Debuffs.X, Places.Debuffs.Y),
            bagBtn = AddHeadButton(page, "bag_btn", 0, nameof(HeadUI.OnBagButtonClick), "cm_hud_bag"),
            switchWeaponBtn = AddHeadButton(page, "shift_btn_1_addtive", 1, nameof(HeadUI.OnSwitchButtonClick), "cm_hud_switch"),
            prayBtn = AddButton(page, "pray_btn", 3, "cm_hud_pray"),
            switchDisplay = AddSwitchDisplay(page),
        });
        hero.prayBtn.Clicked = hero.OnPrayBtnClick;
        AddHeadButton(page, "button_setting", 2, nameof(HeadUI.OnPauseButtonClick), "cm_hud_menu");
        return page;
    }

    private static (Sprite Avatar, Sprite Level) AddPortrait(SceneObject page)
    {
        var at = GameMacro.HeroPosition;
        var card = page.AddFrame("frame_card", at.X, at.Y, Portrait, Portrait).Owner;
        card.Add<HitBox>();
        card.Add(new BattlePageCommonButton { clickMethodName = nameof(BattlePageCommonButton.OnHeroAvatarClick) });
        float corner = Portrait / 2 - 3;
        return (card.AddSprite("hero_5", 0, 0, Portrait - 10, Portrait - 10), page.AddSprite("lv_bg_back_1", at.X - corner, at.Y + corner, 21, 21));
    }

    private static Label AddName(SceneObject page, TextKind kind, Vector2 at, float size)
    {
        var label = page.AddText("", kind, at.X, at.Y);
        label.Style = label.Style with { Size = size, Fit = TextFit.Shrink, Width = Places.NameWidth, MaxLines = 1 };
        return label;
    }

    private static ((ProgressBar Bar, Label Text) Life, Sprite Exp) AddLife(SceneObject page)
    {
        const float height = 15, thin = 6;
        var (at, width) = (Places.Life, Places.LifeWidth);
        var rail = page.AddFrame("frame_bar", at.X, at.Y, width, height).Owner;
        rail.Add<HitBox>();
        rail.Add(HoverTip.Of("cm_hud_life", "cm_hud_life_detail"));
        rail.AddFrame("bar_blood", 0, 0, width, height).Owner.Name = "fill";
        rail.AddSprite("mark_heart", 1 - width / 2, 0, height + 5, height + 5);
        var text = rail.AddText("", TextKind.Number);
        text.Style = text.Style with { Size = 12 };
        var exp = page.AddFrame("frame_bar", at.X, at.Y - height + 3, width, thin).Owner;
        exp.Add<HitBox>();
        exp.Add(new HoverTip { Text = static () => HoverTip.Compose(Localization.Get("cm_hud_exp"), Hero.GetCurHero() is { } hero ? $"{hero.exp - hero.minExp} / {hero.maxExp - hero.minExp}" : "") });
        return ((rail.Add<ProgressBar>(), text), exp.AddFrame("bar_exp", 0, 0, width, thin));
    }

    /// <summary>A value at a corner of the portrait.</summary>
    private static Label AddMedal(SceneObject page, string sprite, Vector2 at, string key)
    {
        var medal = page.AddSprite(sprite, at.X, at.Y, 26, 26).Owner;
        medal.Add<HitBox>();
        medal.Add(HoverTip.Of(key, key + "_detail"));
        var text = medal.AddText("", TextKind.Number);
        text.Style = text.Style with { Size = 12, Fit = TextFit.Shrink, Width = 22, MaxLines = 1, Align = TextAlign.Center };
        return text;
    }

    private static UIButton AddButton(SceneObject page, string sprite, int place, string key)
    {
        var button = page.AddIconButton(sprite, Places.Buttons[place].X, Places.Buttons[place].Y, size: Places.ButtonSize);
        button.Owner.Add(HoverTip.Of(key));
        return button;
    }

    private static UIButton AddHeadButton(SceneObject page, string sprite, int place, string clicked, string key)
    {
        var button = AddButton(page, sprite, place, key);
        button.Owner.Add(new HeadUI { clickMethodName = clicked });
        return button;
    }

    /// <summary>Over the buttons, which stay usable.</summary>
    private static BattlePageSwitchWeaponDisplay AddSwitchDisplay(SceneObject page)
    {
        var display = BattlePageSwitchWeaponDisplay.Build(46);
        display.SetParent(page);
        display.Position = (Places.Buttons[0] + Places.Buttons[3]) / 2;
        return display.Need<BattlePageSwitchWeaponDisplay>();
    }

    private static void AddHeading(SceneObject page, string key, float x, float y, TextAlign align)
    {
        if (Places.HasHeadings) page.AddText(key, TextKind.Heading, x, y, align);
    }
}
