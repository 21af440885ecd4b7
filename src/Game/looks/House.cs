/*
 * Paints one house of the town in layers from back to front. House.Draw finds the wall's top, then
 * paints chimney, wall, gable or roof, beam, windows and door over one another, so the order of
 * its steps decides what stays visible. y points up, and a Box is given as left, bottom, right,
 * top. Lights paints the windows, and the HouseColors handed in tint wall and roof.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A house of the town, seen from the side or, gabled, from the front. Its wall begins at x.</summary>
internal sealed record House(float X, float Width, float Height, float Roof, int Windows)
{
    private const float WindowWidth = 3.5f, WindowHeight = 4.5f;

    public bool IsGabled { get; init; }

    /// <summary>Where on the roof it stands, from 0 to 1; 0 is none.</summary>
    public float Chimney { get; init; }
    public bool HasDoor { get; init; }

    public void Draw(Painter painter, float ground, HouseColors colors)
    {
        float top = ground + Height, right = X + Width;
        // The stack starts 4.5 above the wall top, within the height of the roof, so it goes first
        // and the roof then hides its foot.
        if (Chimney > 0) DrawChimney(painter, top, colors);
        // The outline is stroked before the fill, so the fill hides its inner half and the ink
        // shows outside the wall only.
        var wall = new Box(X, ground - 7, right, top);
        painter.StrokeBox(wall, Painter.Ink, 1.75f);
        painter.FillBox(wall, Brush.Down(top, ground, colors.WallTop, colors.WallFoot));
        if (IsGabled) DrawGable(painter, top, colors);
        else DrawRoof(painter, top, colors);
        float beam = top - Height * 0.52f;
        painter.FillBox(new Box(X, beam - 1, right, beam), colors.RoofFoot.WithAlpha(0.63f));
        // Dividing by Windows + 1 leaves the same space at both ends: a Width of 40 with 3 windows
        // puts their centres at 10, 20 and 30 from X. With 0 no window is drawn.
        for (int i = 1; i <= Windows; i++)
            Lights.Window(painter, X + Width * i / (Windows + 1) - WindowWidth / 2, beam + (IsGabled ? 1.5f : 2.5f), WindowWidth, WindowHeight);
        if (HasDoor) painter.FillBox(new Box(X + Width / 2 - 2.5f, ground - 1, X + Width / 2 + 2.5f, ground + 7.5f), Color.Hex(0x3a2416), 2);
        if (IsGabled && Roof > 13) Lights.Window(painter, X + Width / 2 - 1.5f, top + Roof * 0.42f - 3.5f, 3, 3.5f, 0.6f);
    }

    private void DrawChimney(Painter painter, float top, HouseColors colors)
    {
        float left = X + Width * Chimney, end = top + Roof + 6.5f;
        var stack = new Box(left, top + 4.5f, left + 4.5f, end);
        painter.StrokeBox(stack, Painter.Ink, 1.5f);
        painter.FillBox(stack, colors.RoofFoot);
        painter.FillBox(new Box(left - 1, end - 2, left + 5.5f, end), colors.RoofTop);
    }

    private void DrawGable(Painter painter, float top, HouseColors colors)
    {
        float middle = X + Width / 2, right = X + Width;
        painter.Fill(Shape.Polygon(X, top - 0.5f, middle, top + Roof, right, top - 0.5f), colors.WallTop);
        // Left open, so that no line runs across the foot of the gable.
        var slopes = new Shape().Move(X - 3, top - 2.5f).Line(middle, top + Roof).Line(right + 3, top - 2.5f);
        painter.Stroke(slopes, Painter.Ink, 5);
        painter.Stroke(slopes, colors.RoofTop, 3.25f);
    }

    private void DrawRoof(Painter painter, float top, HouseColors colors)
    {
        float right = X + Width, eaves = top - 2, ridge = top + Roof;
        var roof = Shape.Polygon(X - 3.5f, eaves, X + 3.5f, ridge, right - 3.5f, ridge, right + 3.5f, eaves);
        painter.Stroke(roof, Painter.Ink, 1.75f);
        painter.Fill(roof, Brush.Down(ridge, eaves, colors.RoofTop, colors.RoofFoot));
        for (int row = 1; row <= 2; row++)
        {
            // Both rows must end on the slanted sides, which go from X + 3.5 at the ridge to X -
            // 3.5 at the eaves: at a share of 1/3 the line starts at X + 1.17, at 2/3 at X - 1.17.
            float share = row / 3f, y = ridge + (eaves - ridge) * share;
            painter.Line(X + 3.5f - 7 * share, y, right - 3.5f + 7 * share, y, Painter.Ink.WithAlpha(0.27f), 0.6f);
        }
    }
}
