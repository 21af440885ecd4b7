/*
 * Builds the page's whole tree of pictures, texts and buttons in code and returns its root. Build
 * places the two rails and the icons first, then hands the widgets that change to a single Hero
 * component, which is created on a node of the page. The buttons get their clicks last, because
 * two of them call methods of that hero. AddBar makes the health and mana rows alike, so they
 * differ only in icon, fill and height.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The page beside the board: the hero's state, and later his skills and props. It lives as long as the run.</summary>
public static class BattlePage
{
    /// <summary>
    /// Places are middles: the right rail reaches from 234 - 100.5 = 133.5 to 334.5.
    /// </summary>
    private const float Side = 234, PanelWidth = 201, PanelHeight = 360;

    public static SceneObject Build()
    {
        var page = new SceneObject("battle_page_new") { Layer = UI.PageLayer };
        page.AddFrame("frame_rail", Side, 0, PanelWidth, PanelHeight);
        page.AddFrame("frame_rail", -278, 0, 112, PanelHeight);
        // The picture is a child of its frame, so 0, 0 is the frame's middle, and 54 in 62 leaves
        // a rim of 4 units.
        var avatar = page.AddFrame("frame_card", 175, 139, 62, 62).Owner.AddSprite("hero_5", 0, 0, 54, 54);
        var level = page.AddSprite("lv_bg_back_1", 148, 112, 18, 18);
        var hp = AddBar(page, "mark_heart", "bar_blood", 144.5f);
        var mp = AddBar(page, "mark_drop", "bar_mana", 130.5f);
        // The shield is 12 wide around 220 and ends at 226; its left-aligned number begins at 230.
        // The sword and its number keep the same gap.
        page.AddSprite("mark_shield", 220, 116.5f, 12, 12);
        page.AddSprite("mark_sword", 272, 116.5f, 12, 12);
        page.AddSprite("coin", -318, -150, 16, 16);
        page.AddSprite("key", -318, -168, 16, 16);
        // Inactive from the start: the hero gets it as buffIconBase, and it isn't seen itself.
        var icon = page.AddNode("buff_icon", isActive: false);
        var hero = page.AddNode("hero").Add(new Hero
        {
            avatarSprite = avatar,
            lvlSprite = level,
            hpBar = hp.Bar,
            hpLabel = hp.Text,
            mpBar = mp.Bar,
            mpLabel = mp.Text,
            armorLabel = page.AddText("", TextKind.Value, 230, 116.5f, TextAlign.Left),
            attackLabel = page.AddText("", TextKind.Value, 282, 116.5f, TextAlign.Left),
            coinLabel = page.AddText("", TextKind.Value, -305, -150, TextAlign.Left),
            keyLabel = page.AddText("", TextKind.Value, -305, -168, TextAlign.Left),
            tipsLabel = page.AddText("", TextKind.Small, 0, 180),
            expBar = page.AddSprite("bar_exp", 175, 102, 62, 3),
            buffGrid = page.AddNode("buff_grid", 154, 91),
            debuffGrid = page.AddNode("debuff_grid", 154, 75),
            buffIconBase = icon,
            switchWeaponBtn = page.AddIconButton("shift_btn_1_addtive", 303, -96, size: 34),
            bagBtn = page.AddIconButton("bag_btn", 263, -96, size: 34),
            prayBtn = page.AddIconButton("button7_01", 303, -136, size: 34),
        });
        // Set only now, since the initializer above can't name the hero it is still making.
        hero.switchWeaponBtn.Clicked = hero.OnSwitchBtnClick;
        hero.prayBtn.Clicked = hero.OnPrayBtnClick;
        hero.bagBtn.Clicked = static () => BackpackInit.Show(BackpackType.eBackpack);
        return page;
    }

    private static (ProgressBar Bar, Label Text) AddBar(SceneObject page, string icon, string fill, float y)
    {
        page.AddSprite(icon, 220, y, 12, 12);
        var rail = page.AddFrame("frame_bar", 276, y, 95, 10);
        // AddSprite names a node after its picture; renamed, the child is called the same in both
        // bars.
        rail.Owner.AddSprite(fill, 0, 0, 95, 10).Owner.Name = "fill";
        return (rail.Owner.Add<ProgressBar>(), page.AddText("", TextKind.Value, 276, y));
    }
}
