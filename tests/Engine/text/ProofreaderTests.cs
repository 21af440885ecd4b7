/*
 * Plants one fault after another in a small window and checks that Proofreader names it and
 * nothing else. The constructor builds the ground and the framed window that all cases share; each
 * entry of the table adds its texts through Write, and some a Cover above them. A frame has to run
 * between planting and reading. A last test puts a dialog over a faulty text, which must then go
 * unnoticed.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Whoever watches over all texts must see each way in which one can go wrong.</summary>
public sealed class ProofreaderTests : GameTest
{
    private static readonly TextStyle Style = new() { Size = 10 };

    private readonly SceneObject window;

    /// <summary>
    /// The dark ground gives the contrasts their measure, and the sliced frame under a panel is
    /// what makes the window a window for Proofreader.
    /// </summary>
    public ProofreaderTests()
    {
        new SceneObject("ground").Add(new Shade(Color.Hex(0x2a2236), 700, 400));
        window = new SceneObject("window");
        window.Add<Panel>();
        window.Add(new Sprite("frame_panel", 200, 100) { IsSliced = true });
    }

    /// <summary>
    /// An empty fault means that nothing may be found: plain text, dark letters saved by a white
    /// outline, and a veil too thin to hide anything. In the other entries the words are part of
    /// the expected message. Positions matter too: at 80 the text still has its middle in the frame
    /// of 200 but sticks out, while at 330 it belongs to no frame and only the screen can complain.
    /// </summary>
    private static readonly (string Fault, Action<SceneObject> Plant)[] Planted =
    [
        ("", static window => Write(window, "I am fine", 0, 0)),
        ("", static window => Write(window, "I am fine", 0, 0, new TextLook { Color = Color.Hex(0x3a3246), Outline = 1, OutlineColor = Color.White })),
        ("", static window => Cover(Write(window, "A thin veil", 0, 0).Owner, 0.2f)),
        ("has a contrast of 1.", static window => Write(window, "Who can see me?", 0, 0, new TextLook { Color = Color.Hex(0x4a4256) })),
        ("has a contrast of 1.", static window => Write(window, "Most of it is [4a4256]dark[-]", 0, 0)),
        ("has a contrast of 2.", static window => Write(window, "I have faded", 0, 0).Alpha = 0.25f),
        ("is covered by", static window => Cover(Write(window, "Behind the curtain", 0, 0).Owner, 1)),
        ("touches \"second\"", static window => { Write(window, "first", 0, 0); Write(window, "second", 15, 4); }),
        ("leaves frame", static window => Write(window, "One word too many", 80, 0)),
        ("leaves the screen", static window => Write(window, "Gone for good", 330, 150)),
        ("ends too early", static window => Write(window, "A long story that nobody hears to its end", 0, 0).Style =
            Style with { Fit = TextFit.Clamp, Width = 60, Height = 12 }),
        ("breaks a word", static window => Write(window, "Donaudampfschifffahrt", 0, 0).Style = Style with { Fit = TextFit.Grow, Width = 50 }),
        ("has letters of 6.", static window => Write(window, "Fine print nobody reads", 0, 0).Style =
            Style with { Fit = TextFit.Shrink, Width = 60, Height = 12 }),
        ("is cut off", static window => Write(window, "Half a line", 0, 0).Owner.Add(new Panel { Clip = new Box(-50, 0, 50, 10) })),
        ("shows the key at_no_text", static window => Write(window, "at_no_text", 0, 0)),
        ("shows the key {0}", static window => Write(window, "Costs {0} coins", 0, 0)),
    ];

    [Fact]
    public void Sees_what_is_wrong()
    {
        foreach (var (fault, plant) in Planted)
        {
            // Takes away the texts of the case before; the frame has to stay, as a later case
            // expects it to be left.
            window.Clear();
            plant(window);
            World.Frame();
            var found = Proofreader.Read();
            // Exactly one fault may be found, so a case that sets off a second check fails as
            // well.
            bool isRight = fault == "" ? found.Count == 0 : found.Count == 1 && found.Single().Contains(fault);
            Assert.True(isRight, $"not \"{fault}\", but {string.Join("; ", found)}");
        }
    }

    /// <summary>What lies behind a dialog is not to be read now.</summary>
    [Fact]
    public void Looks_only_at_what_is_open()
    {
        Write(window, "at_no_text", 0, 0);
        // Shade and HitBox sit on the same object and the shade is as large as the screen, which
        // together make Proofreader start reading above it. The key behind it would otherwise be
        // told.
        var dialog = new SceneObject("dialog") { Layer = 5 };
        dialog.Add(new Shade(Color.Black.WithAlpha(0.6f), 700, 400));
        dialog.Add<HitBox>();
        Write(new SceneObject("text", dialog), "Read me", 0, 0);
        World.Frame();
        Assert.Empty(Proofreader.Read());
    }

    private static Label Write(SceneObject parent, string text, float x, float y, TextLook? look = null) =>
        new SceneObject("label", parent) { Position = new Vector2(x, y) }.Add(new Label(text, Style, look));

    /// <summary>
    /// Has the color of the ground, so at alpha 1 the text vanishes into it. It is neither a window
    /// nor as large as the screen, and therefore counts as a fault.
    /// </summary>
    private static void Cover(SceneObject text, float alpha) => new SceneObject("cover", text).Add(new Shade(Color.Hex(0x2a2236, alpha), 200, 20));
}
