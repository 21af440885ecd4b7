/*
 * Draws sprites on an offscreen canvas and checks single pixels, and what PictureCache keeps of
 * their bitmaps. A test writes picture recipes into the folder; Show then loads them, empties the
 * world and puts one sprite into it, and Draw also paints the canvas. With a window of 1024 by 768
 * the origin lies at pixel (512, 384), one unit is two pixels, and y grows upwards in the world
 * but downwards on the canvas. Screen, Pictures and PictureCache are static, so what a test sets
 * there has to be set back.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class PictureTests : GameTest
{
    private readonly PictureFolder folder = new();

    public PictureTests() => Screen.Resize(1024, 768); // two pixels a unit

    public override void Dispose()
    {
        folder.Dispose();
        // The size is static and would outlive this object, so it is set again before the base
        // class finishes.
        Screen.Resize(1366, 768);
        base.Dispose();
    }

    [Fact]
    public void A_sprite_fills_exactly_its_pixels()
    {
        folder.Write("a.txt", "block @box plain size=10");
        // The centre falls on pixel 512.6, 384.6 and the block is 20 pixels wide, so its sides lie
        // at 502.6 and 522.6. Rounded, it covers columns 503 to 522 and rows 375 to 394: full
        // white inside, pure black right beside it, no half-lit border.
        var canvas = Draw(new Sprite("block"), new Vector2(0.3f, -0.3f)); // not on whole pixels
        Assert.Equal(Color.White, canvas[503, 375]);
        Assert.Equal(Color.White, canvas[522, 394]);
        Assert.Equal(Color.Black, canvas[502, 380]);
        Assert.Equal(Color.Black, canvas[523, 380]);
        Assert.Equal(Color.Black, canvas[510, 374]);
        Assert.Equal(Color.Black, canvas[510, 395]);
    }

    [Theory]
    [InlineData("")]
    [InlineData("turn=180")]
    [InlineData("turn=90 flip")]
    public void Light_comes_from_above_however_it_is_turned(string options)
    {
        folder.Write("a.txt", $"block square red size=40 outline=0 {options}");
        var canvas = Draw(new Sprite("block"));
        // Both pixels lie 34 pixels, or 17 units, from the centre, which is 3 units inside the
        // edge of a block of 40. The upper one has to be clearly brighter even when the shape
        // itself is upside down.
        Assert.True(canvas[512, 350].R > canvas[512, 418].R + 50);
    }

    [Fact]
    public void Holes_show_the_ground_unless_they_are_filled()
    {
        folder.Write("a.txt", "open bear-head red size=40\nshut bear-head red size=40 back=green\nlit bear-head red size=40 parts=1:green");
        // The centre of the canvas lies in a hole of the shape. Without a filling the black ground
        // shows, with back=green exactly the flat colour, and with parts=1:green a green brighter
        // than the flat 128, so that one is lit like the rest.
        Assert.Equal(Color.Black, Draw(new Sprite("open"))[512, 384]);
        Assert.Equal(new Color(0, 128, 0), Draw(new Sprite("shut"))[512, 384]);
        Assert.True(Draw(new Sprite("lit"))[512, 384].G > 150);
    }

    [Fact]
    public void A_stretched_frame_keeps_its_edge()
    {
        folder.Write("a.txt", "frame @box red size=20 edge=plain line=2");
        var grown = Draw(new Sprite("frame", 80, 80));
        Assert.Equal(255, grown[512 - 80 + 3, 384].G); // the edge has grown with the rest: half of 8 units lies inside
        // Sliced, the line keeps its 2 units, of which one, or two pixels, lies inside: pixel 1
        // from the left side is still white, pixel 3 already red. Green tells them apart, being
        // 255 in white and 0 in red.
        var sliced = Draw(new Sprite("frame", 80, 80) { IsSliced = true });
        Assert.Equal(255, sliced[512 - 80 + 1, 384].G);
        Assert.Equal(0, sliced[512 - 80 + 3, 384].G);
    }

    [Fact]
    public void An_unknown_name_is_seen_and_told_once()
    {
        folder.Write("a.txt", "block @box plain");
        var canvas = Draw(new Sprite("blokc", 20, 20));
        Assert.NotEqual(Color.Black, canvas[512 - 10, 384 + 10]);
        // Another size, and Draw loads the folder again, yet the name may be reported only once.
        Draw(new Sprite("blokc", 30, 30));
        Assert.Single(Errors, line => line.Contains("\"blokc\""));
        Errors.Clear();
    }

    /// <summary>Victory and other large lights are drawn sixty times a second.</summary>
    [Fact]
    public void A_large_picture_that_keeps_its_colour_is_coloured_once()
    {
        folder.Write("a.txt", "light @box plain size=100");
        var sprite = new Sprite("light") { Color = Color.Hex(0xff8000) };
        Draw(sprite);
        var bitmap = PictureCache.Latest(Pictures.Get("light"))!;
        using var canvas = new OffscreenCanvas();
        for (int frames = 0; frames < 3; frames++)
        {
            World.Frame();
            canvas.DrawAll();
            Assert.Equal(new Color(255, 128, 0), canvas[512, 384]);
        }
        // After some frames in one colour the bitmap must offer a form that needs no Paint, so
        // that nothing is left to be coloured while drawing.
        Assert.Null(bitmap.In(sprite.Color, 1, PictureTone.None).Paint);

        // The colour changes, turns half transparent (half of 255 over black is 128) and goes back
        // to white. Three frames each cover the first frame after a change as well as the later
        // ones. Red must be 0 until white comes, or the earlier orange would still be showing.
        foreach (var (look, seen) in new[] { (Color.Hex(0x0000ff), 255), (Color.Hex(0x0000ff, 0.5f), 128), (Color.White, 255) })
        {
            sprite.Color = look;
            for (int frames = 0; frames < 3; frames++)
            {
                World.Frame();
                canvas.DrawAll();
                Assert.InRange(canvas[512, 384].B, seen - 1, seen + 1);
                Assert.Equal(look == Color.White ? 255 : 0, canvas[512, 384].R);
            }
        }
    }

    [Fact]
    public void Old_bitmaps_make_room_for_new_ones()
    {
        folder.Write("a.txt", "block @box plain");
        var sprite = new Sprite("block", 10, 10);
        using var canvas = Show(sprite, default);
        // Each size needs a new bitmap of at least 1000 by 1000 pixels. At four bytes a pixel the
        // 60 of them would come to about 250 MB, so staying below 80 MB takes constant freeing,
        // while the one in use must survive.
        for (int i = 0; i < 60; i++)
        {
            World.Frame(); // what was on the screen a moment ago stays
            sprite.Size = new Vector2(500 + i, 500);
            World.Frame(); // what was shown in the last frame stays
            canvas.DrawAll();
            Assert.True(PictureCache.Bytes < 80 << 20);
        }
        Assert.Equal(Color.White, canvas[512, 384]);
    }

    [Fact]
    public void Of_an_earlier_scene_only_the_small_pictures_stay()
    {
        folder.Write("a.txt", "wall @box plain\ncoin @box plain");
        var sprite = new Sprite("wall", 900, 700);
        using var canvas = Draw(sprite);
        (sprite.SpriteName, sprite.Size) = ("coin", new Vector2(20, 20));
        canvas.DrawAll();
        // Frames pass without a DrawAll, so neither picture counts as just shown when the cache is
        // cleared.
        World.Run(0.1f);
        // With no recent resize, only the large bitmap goes, 1800 by 1400 pixels, and the coin of
        // 40 by 40 stays. The second call names the current frame as that of the resize, and then
        // the small one has to go too.
        PictureCache.FreeUnused(resizedIn: 0, loadedIn: Clock.Frame);
        Assert.Null(PictureCache.Latest(Pictures.Get("wall")));
        Assert.NotNull(PictureCache.Latest(Pictures.Get("coin")));
        PictureCache.FreeUnused(resizedIn: Clock.Frame, loadedIn: Clock.Frame);
        Assert.Null(PictureCache.Latest(Pictures.Get("coin")));
    }

    [Fact]
    public void A_slow_picture_is_soft_while_the_window_grows()
    {
        var look = new SlowLook();
        Pictures.Register("slow", look);
        var sprite = new Sprite("slow", 100, 100);
        using var canvas = Show(sprite, default);
        canvas.DrawAll();
        // Switched on only after the first DrawAll, so that the bitmap for 100 units was drawn on
        // the spot and can stand in during the resize.
        Pictures.DrawsAhead = true;
        try
        {
            sprite.Size = new Vector2(120, 120);
            canvas.DrawAll();
            // At 100 units the left side would be at pixel 412, at 120 it is at 392. Pixel 394 is
            // white only if the old bitmap is stretched to the new size.
            Assert.Equal(Color.White, canvas[512 - 118, 384]); // the old bitmap, stretched
            Assert.True(SpinWait.SpinUntil(Pictures.TakeReady, 5000));
            int drawn = look.Drawn;
            canvas.DrawAll();
            // One drawing for each size. The last DrawAll uses the bitmap that was taken over and
            // does not start a third.
            Assert.Equal((2, 2), (drawn, look.Drawn));
        }
        finally
        {
            Pictures.DrawsAhead = false;
            Pictures.Unregister("slow");
        }
    }

    private sealed class SlowLook : Look
    {
        public int Drawn { get; private set; }

        public override Vector2 Size => new(100, 100);

        public override void Draw(Painter painter, Vector2 size)
        {
            Drawn++;
            // Takes long enough that the new bitmap cannot be ready when the canvas is drawn right
            // after the resize.
            Thread.Sleep(30);
            painter.FillBox(Box.Around(Vector2.Zero, size), Color.White);
        }
    }

    private OffscreenCanvas Draw(Sprite sprite, Vector2 place = default)
    {
        var canvas = Show(sprite, place);
        canvas.DrawAll();
        return canvas;
    }

    /// <summary>
    /// The recipes must be written before this call, since it loads them. The reset removes the
    /// sprite of an earlier call, so a test can draw several in turn without their lying on one
    /// another. The frame lets the new object enter the world before anything is drawn.
    /// </summary>
    private OffscreenCanvas Show(Sprite sprite, Vector2 place)
    {
        folder.Load();
        World.Reset();
        new SceneObject("shown") { Position = place }.Add(sprite);
        World.Frame();
        return new OffscreenCanvas();
    }
}
