/*
 * Builds the left side of the page: the floor number, the rune word and the shaft on which a mark
 * shows the hero's depth. AddWay creates these parts and hands them to a FloorProgress, while
 * TellFloor composes the tip of the floor number from the rules in force. AddCounter and AddTips
 * make labels that Build passes to Hero.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// How deep the hero is, and what he has found.
public static partial class BattlePage
{
    private static void AddWay(PageLayout layout)
    {
        const float length = 155;
        // The place is a function, so isWayShown is read when the layout asks for the place, not
        // when this line runs.
        var rail = layout.Add("way_rail", static isWide => isWide && GameMacro.isWayShown ? new(-278, 0, 1) : default);
        rail.Add(new Sprite("frame_rail", 112, 360) { IsSliced = true });
        var head = layout.Add("floor", static isWide => isWide ? new(-278, 138, 1) : new(-234, 150, 0.65f));
        head.AddText("cm_hud_floor", TextKind.Heading, 0, 27);
        var floor = head.AddText("", TextKind.Title);
        floor.Style = floor.Style with { Size = 32 };
        var word = layout.Add("rune_word", static isWide => isWide ? new(-278, 115, 1) : default).AddText("", TextKind.Small).Clamp(100, 10, 1);
        head.Add(new HitBox { Size = new Vector2(84, 64) });
        head.Add(new HoverTip { Text = TellFloor });
        var way = layout.Add("way", static isWide => isWide ? new(-278, -9, 1) : new(-230, 25, 1)).AddNode("steps_down");
        way.AddSprite("depth_back", 0, 0, 10, length);
        var fill = way.AddSprite("depth_fill", 0, 0, 10, length);
        fill.Fill = SpriteFill.FromTop;
        var steps = way.AddNode("steps");
        // Boss and endless sign share one spot below the shaft, at -77.5 - 11 = -88.5, so showing
        // both would lay one over the other.
        var boss = way.AddSprite("boss_normal_20", 0, -length / 2 - 11, 25, 25);
        var endless = way.AddSprite("way_endless", 0, -length / 2 - 11, 25, 25);
        var mark = way.AddNode("mark", -15);
        var item = mark.Add(new BattleProgressItem
        {
            icons = [mark.AddSprite("star_1"), mark.AddSprite("mark", 0, 0, 15, 15), mark.AddSprite("star_1")],
            label = mark.AddText("", TextKind.Small, 24, 0, TextAlign.Left),
        });
        layout.Owner.Add(new FloorProgress
        {
            floorLabel = floor, wordLabel = word, way = way, steps = steps, fill = fill, boss = boss, endlessSprite = endless, mark = item, length = length,
        });
    }

    /// <summary>What is different on this floor and in this run; nothing on most of them.</summary>
    private static string TellFloor() => string.Join('\n', new[] { TellPlace(), FloorProgress.TellRuneWord() }.Where(static text => text != ""));

    /// <summary>
    /// A themed floor always gets its name as the heading, even without a rule. Otherwise the
    /// heading depends on whether the floor sinks, and a floor without any rule gives an empty
    /// text, which TellFloor drops.
    /// </summary>
    private static string TellPlace()
    {
        string themed = SpecialSceneManager.Rule;
        string sinking = DisappearinglScene.Pace > 0 ? DisappearinglScene.Rule : "";
        string last = GameData.IsPreBossScene() ? Localization.Get("at_no_stairs") : "";
        string rule = string.Join('\n', new[] { themed, sinking, last }.Where(static one => one != ""));
        if (SpecialSceneManager.curSpecialScene is { } theme) return HoverTip.Compose(theme.name, rule);
        return rule == "" ? "" : HoverTip.Compose(Localization.Get(DisappearinglScene.Pace > 0 ? "cm_broken_mode" : "cm_hud_floor"), rule);
    }

    /// <summary>
    /// The icon names the sprite, the part and the texts: "coin" gives the part "coins" and the
    /// keys cm_tally_coins and cm_tally_coins_detail, so a new icon needs both texts.
    /// </summary>
    private static Label AddCounter(PageLayout layout, string icon, Func<Vector2> place, Color color)
    {
        const float width = 84, left = -38;
        var part = layout.Add(icon + "s", place, narrowScale: 0.72f);
        part.AddFrame("frame_sheet", left + width / 2, 0, width, 20).Owner.Add<HitBox>();
        // The line above ends with the HitBox and not the frame, so the frame is fetched again by
        // its sprite name. Change that name in both places.
        part.Child("frame_sheet")!.Add(HoverTip.Of($"cm_tally_{icon}s", $"cm_tally_{icon}s_detail"));
        part.AddSprite(icon, left + 13, 0, 17, 17);
        var label = part.AddText("", TextKind.Value, left + 26, 0, TextAlign.Left);
        // The number starts 26 from the left edge of the sheet and may take 54 of its 84, which
        // leaves 4 free at the right before it shrinks.
        label.Style = label.Style with { Size = 12.5f, Fit = TextFit.Shrink, Width = width - 30, MaxLines = 1 };
        label.Look = label.Look with { Color = color };
        return label;
    }

    /// <summary>Above the board.</summary>
    private static Label AddTips(SceneObject page)
    {
        const float board = -42, above = 172;
        var tips = page.AddText("", TextKind.Body, board, above);
        tips.Style = tips.Style with { Fit = TextFit.Shrink, Width = 320, Height = 30, Align = TextAlign.Center };
        return tips;
    }
}
