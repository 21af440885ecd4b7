using System.Text.RegularExpressions;
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed partial class LooksTests : GameTest
{
    /// <summary>Nothing is meant to be seen of these.</summary>
    private static readonly string[] Empty = ["none", "slot_bg_none"];
    private static readonly Color Ground = Color.Hex(0x5a7a3c); // no picture is just that

    /// <summary>A wrong name inside a picture is an error in the log, which fails the test.</summary>
    [Theory]
    [InlineData(1024, 768)]
    [InlineData(2560, 1080)]
    public void Every_picture_of_the_game_shows_something(int width, int height)
    {
        Screen.Resize(width, height);
        Looks.Register();
        var empty = new List<string>();
        foreach (var picture in Pictures.All)
        {
            World.Reset();
            float scale = 48 / MathF.Max(picture.Size.X, picture.Size.Y);
            new SceneObject("ground").Add(new Shade(Ground, 100, 100));
            new SceneObject(picture.Name).Add(new Sprite(picture.Name, picture.Size.X * scale, picture.Size.Y * scale));
            World.Frame();
            using var canvas = new OffscreenCanvas();
            canvas.DrawAll();
            if (!HasColor(canvas)) empty.Add(picture.Name);
        }
        Assert.Equal(Empty, empty.Order());
        Screen.Resize(1366, 768);
    }

    /// <summary>
    /// Colour alone tells nobody apart: whoever and whatever can be met on the board has a shape of its own, and none has that of
    /// a hero. Only a rat's brood looks like her, and a dart like its box.
    /// </summary>
    [Fact]
    public void Nobody_is_taken_for_somebody_else()
    {
        Looks.Register();
        var shapes = from picture in Pictures.All
                     let figure = Figure().Match(picture.Name)
                     let shape = (picture.Look as PictureRecipe)?.Layers.FirstOrDefault(static layer => layer.Kind == LayerKind.Silhouette)
                     where figure.Success && shape != null
                     group figure.Groups[1].Value by shape.Name into owners
                     where owners.Distinct().Count() > 1
                     select string.Join(" ", owners.Distinct().Order());
        Assert.Equal(["auxiliary_monsterCleaner monster_cleaner", "monster_rat monster_rat_mother"], shapes.Order());
    }

    /// <summary>Whoever speaks, and whoever is worshipped, is no hero and no monster; only elves are alike.</summary>
    [Fact]
    public void Gods_and_strangers_have_faces_of_their_own()
    {
        Looks.Register();
        var faces = Pictures.All.Where(static picture => Face().IsMatch(picture.Name)).ToLookup(ShapeOf, static picture => picture.Name);
        var alike = faces.Where(static face => face.Key != "" && face.Any(IsMet) && !face.All(IsMet)).Select(static face => string.Join(" ", face.Order()));
        Assert.Equal(["god_cure head_elf hero_1"], alike.Order());

        static bool IsMet(string name) => name.StartsWith("hero", StringComparison.Ordinal) || name.StartsWith("monster", StringComparison.Ordinal);
        static string ShapeOf(Picture picture)
        {
            var figures = (picture.Look as PictureRecipe)?.Layers.Where(static layer => layer.Kind == LayerKind.Silhouette) ?? [];
            return string.Join(" ", figures.Select(static layer => layer.Name));
        }
    }

    [GeneratedRegex("^(hero_\\d+|monster_[a-z_]+|head_[a-z]+|god_[a-z]+)$")]
    private static partial Regex Face();

    /// <summary>What a thing becomes, and its larger kinds, count as the same; so do the heroes, who never meet.</summary>
    [GeneratedRegex("^(hero|(?:monster|minion|npc|trap|auxiliary|equip|prop)_[A-Za-z_]+?|npc_00\\d)(?:_on|_\\w*\\d.*|_mini)?$")]
    private static partial Regex Figure();

    private static bool HasColor(OffscreenCanvas canvas)
    {
        int reach = (int)(24 * Screen.PixelsPerUnit);
        for (int x = -reach; x < reach; x += 3)
        {
            for (int y = -reach; y < reach; y += 3)
            {
                if (canvas[Screen.PixelWidth / 2 + x, Screen.PixelHeight / 2 + y] != Ground) return true;
            }
        }
        return false;
    }
}
