/*
 * Compares two ways of drawing the same scene: one canvas is kept and gets just the changes,
 * another is made anew and drawn whole. After each change both must show the same pixels. The
 * changes build on each other, so a trace left behind by an early one can still be found later.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests.Engine;

public sealed class RendererTests : GameTest
{
    /// <summary>What has shrunk, left or lost its size must not leave anything behind.</summary>
    [Fact]
    public void A_picture_that_is_drawn_again_in_part_is_the_whole_picture()
    {
        var ground = new SceneObject("ground").Add(new Sprite("hero_6", 200, 200));
        var label = new SceneObject("label") { Position = new Vector2(40, 30) }.Add(new Label("Seventy-seven covers", new TextStyle { Size = 30 }));
        var sprite = new SceneObject("sprite") { Position = new Vector2(-90, 0) }.Add(new Sprite("hero_2", 120, 120));
        World.Frame();
        // The kept canvas is new and empty, so the renderer must forget what it has drawn before;
        // the first DrawChanges then has to bring the whole scene.
        Renderer.Forget();
        using var kept = new OffscreenCanvas();
        kept.DrawChanges();
        // The order matters: the sprite shrinks before it is removed, and the particles must exist
        // before time runs on. At speed 200 they get about 100 away in half a second, well within
        // their life of 2 seconds.
        Action[] changes =
        [
            () => label.Text = "7",
            () => sprite.Size = new Vector2(20, 20),
            () => label.Owner.Position = new Vector2(-100, -80),
            () => ground.Pivot = new Vector2(0, 1),
            () => label.Enabled = false,
            () => sprite.Remove(),
            () => new SceneObject("swarm").Add(new Particles
            {
                Recipe = new ParticleRecipe { Burst = 9, Life = (2, 2), Speed = (200, 200), Size = (9, 9), EndSize = 9 },
            }),
            static () => World.Run(0.5f), // they are far from where they began
        ];
        foreach (var change in changes)
        {
            change();
            World.Frame();
            kept.DrawChanges();
            using var whole = new OffscreenCanvas();
            whole.DrawAll();
            Assert.Equal(Pixels(whole), Pixels(kept));
        }
    }

    /// <summary>
    /// Compares one pixel in nine, every third both ways.
    /// </summary>
    private static IEnumerable<Color> Pixels(OffscreenCanvas canvas) =>
        from y in Enumerable.Range(0, Screen.PixelHeight / 3) from x in Enumerable.Range(0, Screen.PixelWidth / 3) select canvas[x * 3, y * 3];
}
