using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// The page beside the board: the way down on the left, the hero on the right. It lives as long as the run. Portrait, bottles
/// and counters stand where effects fly to (<see cref="GameMacro"/>). Split by part of the page.
/// </summary>
public static partial class BattlePage
{
    private const float Portrait = 78;

    public static SceneObject Build()
    {
        var page = new SceneObject("battle_page_new") { Layer = UI.PageLayer };
        var (coins, keys, tips) = AddWay(page);
        page.AddFrame("frame_rail", 234, 0, 201, 360);
        var name = page.AddText("", TextKind.Title, 234, 167);
        name.Style = name.Style with { Size = 13, Fit = TextFit.Shrink, Width = 180, MaxLines = 1 };

        var at = GameMacro.HeroPosition;
        var card = page.AddFrame("frame_card", at.X, at.Y, Portrait, Portrait).Owner;
        card.Add<HitBox>();
        card.Add(new BattlePageCommonButton { clickMethodName = nameof(BattlePageCommonButton.OnHeroAvatarClick) });
        var avatar = card.AddSprite("hero_5", 0, 0, Portrait - 10, Portrait - 10);
        var level = page.AddSprite("lv_bg_back_1", at.X - Portrait / 2 + 3, at.Y + Portrait / 2 - 3, 20, 20);

        var hp = AddBar(page, 234, 64, 184, 14, "bar_blood", "mark_heart");
        hp.Bar.Owner.Add(HoverTip.Of("cm_hud_life", "cm_hud_life_detail"));
        var exp = page.AddFrame("frame_bar", 234, 51, 184, 6).Owner;
        exp.Add<HitBox>();
        exp.Add(HoverTip.Of("cm_hud_exp"));
        AddSouls(page);
        var mana = AddMana(page);
        AddSkills(page);
        AddProps(page);

        var display = BattlePageSwitchWeaponDisplay.Build(46);
        var hero = page.AddNode("hero").Add(new Hero
        {
            nameLabel = name,
            avatarSprite = avatar,
            lvlSprite = level,
            hpBar = hp.Bar,
            hpLabel = hp.Text,
            mpBar = mana.Bar,
            mpLabel = mana.Text,
            attackLabel = AddMedal(page, "medal_attack", GameMacro.HeroAtkStart, "cm_hud_attack"),
            armorLabel = AddMedal(page, "medal_armor", GameMacro.HeroArmorStartX, "cm_hud_armor"),
            coinLabel = coins,
            keyLabel = keys,
            tipsLabel = tips,
            expBar = exp.AddFrame("bar_exp", 0, 0, 184, 6),
            buffGrid = page.AddNode("buff_grid", 277, 92),
            debuffGrid = page.AddNode("debuff_grid", 299, 92),
            switchDisplay = display.Need<BattlePageSwitchWeaponDisplay>(),
            bagBtn = AddHeadButton(page, "bag_btn", 277, -2, nameof(HeadUI.OnBagButtonClick), "cm_hud_bag"),
            switchWeaponBtn = AddHeadButton(page, "shift_btn_1_addtive", 313, -2, nameof(HeadUI.OnSwitchButtonClick), "cm_hud_switch"),
            prayBtn = page.AddIconButton("pray_btn", 313, -38, size: 32),
        });
        hero.prayBtn.Clicked = hero.OnPrayBtnClick;
        hero.prayBtn.Owner.Add(HoverTip.Of("cm_hud_pray"));
        AddHeadButton(page, "button_setting", 277, -38, nameof(HeadUI.OnPauseButtonClick), "cm_hud_menu");
        display.SetParent(page);
        display.Position = new(295, -20);
        return page;
    }

    /// <summary>The left side.</summary>
    private static (Label Coins, Label Keys, Label Tips) AddWay(SceneObject page)
    {
        const float x = -278, length = 155;
        page.AddFrame("frame_rail", x, 0, 112, 360);
        page.AddText("cm_hud_floor", TextKind.Heading, x, 165);
        var floor = page.AddText("", TextKind.Title, x, 138);
        floor.Style = floor.Style with { Size = 32 };
        var way = page.AddNode("way", x, -9);
        way.AddSprite("depth_back", 0, 0, 10, length);
        var fill = way.AddSprite("depth_fill", 0, 0, 10, length);
        fill.Fill = SpriteFill.FromTop;
        var boss = way.AddSprite("boss_normal_20", 0, -length / 2 - 11, 24, 24);
        var mark = way.AddNode("mark", -16);
        var item = mark.Add(new BattleProgressItem
        {
            icons = [mark.AddSprite("star_1"), mark.AddSprite("mark", 0, 0, 14, 14), mark.AddSprite("star_1")],
            label = mark.AddText("", TextKind.Small, 32, 0, TextAlign.Left),
        });
        page.Add(new FloorProgress { floorLabel = floor, way = way, fill = fill, boss = boss, mark = item, length = length });
        var tips = page.AddParagraph("", TextKind.Small, x, -146, 96, TextAlign.Center);
        return (AddCounter(page, "coin", GameMacro.HeroCoinStart, UI.Money), AddCounter(page, "key", GameMacro.HeroKeyStart, UI.Cream), tips);
    }

    private static Label AddCounter(SceneObject page, string icon, System.Numerics.Vector2 at, Color color)
    {
        page.AddFrame("frame_sheet", at.X + 4, at.Y, 84, 20);
        page.AddSprite(icon, at.X - 22, at.Y, 17, 17);
        var label = page.AddText("", TextKind.Value, at.X - 8, at.Y, TextAlign.Left);
        label.Style = label.Style with { Size = 12, Fit = TextFit.Shrink, Width = 50, MaxLines = 1 };
        label.Look = label.Look with { Color = color };
        return label;
    }

    private static (ProgressBar Bar, Label Text) AddBar(SceneObject page, float x, float y, float width, float height, string fill, string icon)
    {
        var rail = page.AddFrame("frame_bar", x, y, width, height);
        rail.Owner.Add<HitBox>();
        rail.Owner.AddFrame(fill, 0, 0, width, height).Owner.Name = "fill";
        page.AddSprite(icon, x - width / 2 + 2, y, height + 5, height + 5);
        var text = page.AddText("", TextKind.Number, x, y);
        text.Style = text.Style with { Size = 11 };
        return (rail.Owner.Add<ProgressBar>(), text);
    }

    /// <summary>A value at a corner of the portrait.</summary>
    private static Label AddMedal(SceneObject page, string sprite, System.Numerics.Vector2 at, string key)
    {
        var medal = page.AddSprite(sprite, at.X, at.Y, 26, 26).Owner;
        medal.Add<HitBox>();
        medal.Add(HoverTip.Of(key, key + "_detail"));
        var text = medal.AddText("", TextKind.Number);
        text.Style = text.Style with { Size = 11 };
        return text;
    }

    private static UIButton AddHeadButton(SceneObject page, string sprite, float x, float y, string clicked, string key)
    {
        var button = page.AddIconButton(sprite, x, y, size: 32);
        button.Owner.Add(new HeadUI { clickMethodName = clicked });
        button.Owner.Add(HoverTip.Of(key));
        return button;
    }
}
