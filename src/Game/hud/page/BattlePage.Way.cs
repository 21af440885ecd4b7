using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// How deep the hero is, and what he has found.
public static partial class BattlePage
{
    private static void AddWay(SceneObject page)
    {
        float length = Places.WayLength;
        if (Places.LeftRail.Y > 0) page.AddFrame("frame_rail", Places.LeftRail.X, 0, Places.LeftRail.Y, RailHeight);
        AddHeading(page, "cm_hud_floor", Places.Floor.X, Places.Floor.Y + 27, TextAlign.Center);
        var floor = page.AddText("", TextKind.Title, Places.Floor.X, Places.Floor.Y);
        floor.Style = floor.Style with { Size = Places.HasHeadings ? 32 : 22 };
        var way = page.AddNode("way", Places.Way.X, Places.Way.Y);
        way.AddSprite("depth_back", 0, 0, 10, length);
        var fill = way.AddSprite("depth_fill", 0, 0, 10, length);
        fill.Fill = SpriteFill.FromTop;
        var steps = way.AddNode("steps");
        var boss = way.AddSprite("boss_normal_20", 0, -length / 2 - 11, 25, 25);
        var mark = way.AddNode("mark", -15);
        var item = mark.Add(new BattleProgressItem
        {
            icons = [mark.AddSprite("star_1"), mark.AddSprite("mark", 0, 0, 15, 15), mark.AddSprite("star_1")],
            label = mark.AddText("", TextKind.Small, 24, 0, TextAlign.Left),
        });
        page.Add(new FloorProgress { floorLabel = floor, way = way, steps = steps, fill = fill, boss = boss, mark = item, length = length });
    }

    private static Label AddCounter(SceneObject page, string icon, Vector2 at, Color color)
    {
        bool isWide = Places.HasHeadings;
        float width = isWide ? 84 : 56, left = at.X - (isWide ? 38 : 24);
        page.AddFrame("frame_sheet", left + width / 2, at.Y, width, 20);
        page.AddSprite(icon, left + 13, at.Y, 17, 17);
        var label = page.AddText("", TextKind.Value, left + 26, at.Y, TextAlign.Left);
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
