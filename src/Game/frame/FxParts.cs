using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>What effects are made of. Each answers what it does to the object of a new effect.</summary>
internal static class FxParts
{
    private const float WordRise = 13;

    public static Action<SceneObject> Swarm(ParticleRecipe recipe, float x = 0, float y = 0) => root =>
        root.AddNode("swarm", x, y).Add(new Particles { Recipe = recipe });

    /// <summary>A picture that jumps out and fades.</summary>
    public static Action<SceneObject> Burst(
        string sprite, float size, float seconds = 0.35f, float from = 0.4f, float x = 0, float y = 0, float turn = 0) => root =>
    {
        var look = root.AddSprite(sprite, x, y, size, size).Owner;
        look.Rotation = turn;
        look.Add(new ScaleTween { From = new Vector2(from), Duration = seconds * 0.6f, Easing = Easing.Back, PlaysAtOnce = true });
        Fade(look, seconds * 0.5f, seconds * 0.5f);
    };

    /// <summary>A picture that leaps out and stays to be admired.</summary>
    /// <param name="turn">Degrees by which it turns meanwhile.</param>
    public static Action<SceneObject> Trophy(string sprite, float size, float turn = 0) => root =>
    {
        const float seconds = 1.7f, fade = 0.35f;
        var look = root.AddSprite(sprite, 0, 0, size, size).Owner;
        look.Add(new ScaleTween { From = new Vector2(0.1f), Duration = 0.4f, Easing = Easing.Back, PlaysAtOnce = true });
        if (turn != 0) look.Add(new RotationTween { To = turn, Duration = seconds + fade, PlaysAtOnce = true });
        Fade(look, seconds, fade);
    };

    /// <summary>Soft light that grows and goes out.</summary>
    public static Action<SceneObject> Glow(uint color, float size, float seconds = 0.4f) => root =>
    {
        var light = root.AddSprite("fx_glow", 0, 0, size, size);
        light.Color = Color.Hex(color);
        light.Owner.Add(new ScaleTween { From = new Vector2(0.3f), Duration = seconds, Easing = Easing.Out, PlaysAtOnce = true });
        Fade(light.Owner, 0, seconds);
    };

    /// <summary>A ring that runs outward.</summary>
    public static Action<SceneObject> Wave(uint color, float size, float seconds = 0.45f) => root =>
    {
        var ring = root.AddSprite("fx_ring", 0, 0, size, size);
        ring.Color = Color.Hex(color);
        ring.Owner.Add(new ScaleTween { From = new Vector2(0.15f), Duration = seconds, Easing = Easing.Out, PlaysAtOnce = true });
        Fade(ring.Owner, 0, seconds);
    };

    /// <summary>A word that leaps up and drifts away.</summary>
    public static Action<SceneObject> Word(string key, uint color, float scale = 1, float seconds = 0.8f) => root =>
    {
        var label = root.AddText(key, TextKind.Number);
        label.Color = Color.Hex(color);
        var (small, whole) = (new Vector2(0.4f * scale), new Vector2(scale));
        label.Owner.Add(new ScaleTween { From = small, To = whole, Duration = 0.2f, Easing = Easing.Back, PlaysAtOnce = true });
        label.Owner.Add(new PositionTween { To = new Vector2(0, WordRise), Duration = seconds, Easing = Easing.Out, PlaysAtOnce = true });
        Fade(label.Owner, seconds * 0.6f, seconds * 0.4f);
    };

    /// <summary>A picture that stays as it is.</summary>
    public static Action<SceneObject> Picture(string sprite, float size, float x = 0, float y = 0) => root => root.AddSprite(sprite, x, y, size, size);

    /// <summary>A picture that rocks for as long as the effect stays.</summary>
    public static Action<SceneObject> Sway(string sprite, float size, float x = 0, float y = 0) => root =>
        root.AddSprite(sprite, x, y, size, size).Owner.Add(new ScaleTween
        {
            From = new Vector2(0.85f), To = new Vector2(1.1f), Duration = 0.5f, Easing = Easing.InOut, Style = TweenStyle.PingPong, PlaysAtOnce = true,
        });

    /// <summary>Light that breathes for as long as the effect stays.</summary>
    public static Action<SceneObject> Halo(uint color, float size) => root =>
    {
        var light = root.AddSprite("fx_glow", 0, 0, size, size);
        light.Color = Color.Hex(color);
        light.Owner.Add(new AlphaTween { From = 0.5f, Duration = 0.6f, Easing = Easing.InOut, Style = TweenStyle.PingPong, PlaysAtOnce = true });
    };

    /// <summary>What comes a moment later than the rest, so that one thing is seen after the other.</summary>
    public static Action<SceneObject> Late(float delay, params Action<SceneObject>[] parts) => root =>
    {
        var late = root.AddNode("late");
        Arrive(late, delay);
        foreach (var part in parts) part(late);
    };

    /// <summary>It is there, and is seen after that many seconds.</summary>
    public static void Arrive(SceneObject one, float delay)
    {
        const float seconds = 0.15f;
        var unseen = new Vector2(0.01f);
        one.Scale = unseen;
        one.Add(new ScaleTween { From = unseen, Delay = delay, Duration = seconds, Easing = Easing.Back, PlaysAtOnce = true });
    }

    private static void Fade(SceneObject one, float delay, float seconds) =>
        one.Add(new AlphaTween { From = 1, To = 0, Delay = delay, Duration = seconds, PlaysAtOnce = true });
}
