/*
 * Draws pictures or silhouettes into PNG files for a person to look at. Run chooses by mode: parts
 * loads a small picture file made from one line of text, while the others load all content first.
 * Pictures.Load comes before any drawing, as DrawPicture and the scene fetch pictures by name.
 * Save lays names out in a grid and hands each cell to DrawPicture or DrawParts. Coordinates have
 * their origin in the middle and y pointing up.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using Gorvath.Engine;

namespace Gorvath.ContentTool;

/// <summary>
/// Contact sheets, to look at many pictures side by side: <c>sheets FOLDER [PATTERN]</c> writes a PNG for each file of the
/// picture table, <c>parts FOLDER SILHOUETTE…</c> one with the numbered parts of silhouettes, <c>scene FOLDER NAME 1366x768</c>
/// a picture that is composed by code.
/// </summary>
internal static class Sheets
{
    /// <summary>
    /// Twelve cells of 132 make 1584 pixels, the widest a sheet gets; larger cells mean fewer
    /// columns, such as five of 300.
    /// </summary>
    private const int Cell = 132, Width = 12 * Cell;

    public static int Run(string mode, string[] args)
    {
        string root = Root(), folder = args[0], modules = Path.Combine(root, "node_modules");
        Directory.CreateDirectory(folder);
        var silhouettes = PictureTable.ReadSilhouettes(modules);
        if (mode == "parts")
        {
            // Make ships only silhouettes that a text uses, so a single use line with the wanted
            // names is enough to get their paths loaded.
            var (named, _, _) = PictureTable.Make([("use", "use " + string.Join(' ', args[1..]))], silhouettes);
            Pictures.Load(named);
            Save(Path.Combine(folder, "parts.png"), args[1..], 300, DrawParts);
            return 0;
        }
        var (file, places, faults) = PictureTable.Make(PictureTable.ReadTexts(Path.Combine(root, "content")), silhouettes);
        // Faults don't stop the work: what could be parsed is still drawn, and only the plain
        // sheets mode turns them into exit code 1.
        foreach (string fault in faults) Console.Error.WriteLine(fault);
        Pictures.Load(file);
        if (mode == "scene")
        {
            // Registered before the lookup, so that the name may be that of a picture composed by
            // code.
            Looks.Register();
            string[] size = args[2].Split('x');
            int width = int.Parse(size[0]), height = int.Parse(size[1]);
            Screen.Resize(width, height);
            var scene = Pictures.Get(args[1]);
            height = Math.Max(height, (int)(scene.Size.Y * Screen.PixelsPerUnit)); // a tall picture scrolls
            Painter.Save(Path.Combine(folder, $"{args[1]}.png"), width, height, painter =>
            {
                painter.FillBox(Box.Around(Vector2.Zero, new Vector2(width, height)), Painter.Ink);
                using var scope = painter.At(0, 0, Screen.PixelsPerUnit);
                scene.Look.Draw(painter, scene.Size);
            });
            return 0;
        }
        // Without a pattern the empty expression matches every name.
        var pattern = new Regex(args.Length > 1 ? args[1] : "");
        // The part of a place before its first bracket is the key, so pictures from one source
        // file share a sheet.
        foreach (var sheet in file.Recipes.Select(static recipe => recipe.Key).Where(name => pattern.IsMatch(name)).GroupBy(name => places[name].Split('(')[0]))
            Save(Path.Combine(folder, Path.GetFileNameWithoutExtension(sheet.Key) + ".png"), [.. sheet], Cell, DrawPicture);
        Looks.Register();
        string[] composed =
            [.. Pictures.All.Where(picture => picture.Look is not PictureRecipe && pattern.IsMatch(picture.Name)).Select(static picture => picture.Name)];
        // Save divides by the number of columns, which would be zero for an empty list.
        if (composed.Length > 0) Save(Path.Combine(folder, "composed.png"), composed, Width / 4, DrawPicture);
        return faults.Count == 0 ? 0 : 1;
    }

    private static void Save(string file, string[] names, int cell, Action<Painter, string, float> draw)
    {
        // The row count is rounded up: 14 names in cells of 132 give 12 columns and (14 + 11) / 12
        // = 2 rows. Names must not be empty, nor cell wider than Width.
        int columns = Math.Min(Width / cell, names.Length), rows = (names.Length + columns - 1) / columns;
        int width = columns * cell, height = rows * cell;
        Painter.Save(file, width, height, painter =>
        {
            painter.FillBox(Box.Around(Vector2.Zero, new Vector2(width, height)), Color.Hex(0x2a2433));
            for (int i = 0; i < names.Length; i++)
            {
                // Moves the origin to the middle of the cell, counting rows from the top. In a
                // sheet of 12 by 2 cells of 132, the first one lies at -726, 66.
                using var scope = painter.At((i % columns + 0.5f) * cell - width / 2f, height / 2f - (i / columns + 0.5f) * cell);
                draw(painter, names[i], cell);
                painter.Fill(Lettering.Shape(names[i], FontRole.Text, 13, 0, 5 - cell / 2f), Color.Hex(0xfff1d0));
            }
        });
        Console.WriteLine(file);
    }

    /// <summary>On the ground of an opened cell, where most of them stand.</summary>
    private static void DrawPicture(Painter painter, string name, float cell)
    {
        var picture = Pictures.Get(name);
        // The longer side fills the cell but for 36 pixels, which leave room for the name: 96
        // pixels in a cell of 132, so a picture of 48 by 24 is doubled.
        float scale = (cell - 36) / MathF.Max(picture.Size.X, picture.Size.Y);
        using var scope = painter.At(0, 8, scale);
        // Dividing by the scale keeps the ground 4 pixels wider on each side, however large the
        // picture is.
        painter.FillBox(Box.Around(Vector2.Zero, picture.Size + new Vector2(8 / scale)), Color.Hex(0x665c55));
        // Only pictures at least as tall as the canvas are clipped to their box; smaller ones may
        // draw beyond it.
        using var clip = picture.Size.Y >= Screen.CanvasHeight ? painter.Within(Shape.Box(Box.Around(Vector2.Zero, picture.Size))) : default;
        picture.Look.Draw(painter, picture.Size);
    }

    private static void DrawParts(Painter painter, string name, float cell)
    {
        const float size = 250;
        painter.Silhouette(name, 0, 8, size, Color.Hex(0xb0a8bc), Color.Hex(0x8c8498));
        var parts = Painter.Parts(name);
        for (int i = 0; i < parts.Count; i++)
        {
            // Path coordinates run from 0 to 512 with y pointing down. They are centred, flipped
            // and scaled: a part around 256, 128 gets its number at 0, 62.5, before the shift of
            // 4.
            var middle = (parts[i].Bounds.Center - new Vector2(256)) * new Vector2(1, -1) * size / 512;
            painter.Fill(Lettering.Shape(i.ToString(), FontRole.Text, 14, middle.X, middle.Y + 4), Color.Hex(0xff3050));
        }
    }

    /// <summary>
    /// Climbs from the current folder to the nearest one that holds content/pictures. Above the
    /// root the parent is null, which ends the loop and throws.
    /// </summary>
    public static string Root()
    {
        string? folder = Directory.GetCurrentDirectory();
        while (folder != null && !Directory.Exists(Path.Combine(folder, "content", "pictures"))) folder = Path.GetDirectoryName(folder);
        return folder ?? throw new DirectoryNotFoundException("Start it inside the game's folder.");
    }
}
