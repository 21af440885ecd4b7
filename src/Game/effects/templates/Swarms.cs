/*
 * Holds the recipes from which effects take their particles. Some are written out in full; Smoke,
 * Frost, Lightning, Poison and Holy are copies of another recipe with a few values replaced, so a
 * change to Dust, Sparks or Flames also reaches its copies wherever they don't replace the value.
 * Static fields are set from top to bottom: a recipe has to stand below the one it copies, and
 * below Fall if it uses that.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The particles of effects.</summary>
internal static class Swarms
{
    /// <summary>
    /// Negative y is down. A drop thrown straight up at 95 turns back after 95 / 220 = 0.43, within
    /// the longest life of Blood.
    /// </summary>
    private static readonly Vector2 Fall = new(0, -220);

    /// <summary>Splinters of a broken cover.</summary>
    public static readonly ParticleRecipe Stones = new()
    {
        Burst = 9, Life = (0.3f, 0.55f), Speed = (45, 110), Direction = (90, 80), Gravity = Fall, Spawn = new Vector2(26, 20), Size = (5, 9), EndSize = 2,
        Spin = (-300, 300), Sprite = "fx_shard", EndColor = Color.White.WithAlpha(0.2f),
    };

    /// <summary>
    /// Swells from 4 to 7 up to 11 while it fades out, and has no gravity, so it hangs where it was
    /// raised.
    /// </summary>
    public static readonly ParticleRecipe Dust = new()
    {
        Burst = 7, Life = (0.3f, 0.6f), Speed = (8, 30), Spawn = new Vector2(30, 22), Size = (4, 7), EndSize = 11, Drag = 2,
        Color = Color.Hex(0xc8bcb0, 0.35f), EndColor = Color.Hex(0x8a8078, 0),
    };

    /// <summary>
    /// Takes speed, spawn area, sizes and drag from Dust.
    /// </summary>
    public static readonly ParticleRecipe Smoke = Dust with
    {
        Burst = 10, Color = Color.Hex(0x6a6078, 0.6f), EndColor = Color.Hex(0x2a2236, 0), Direction = (90, 60), Life = (0.4f, 0.8f),
    };

    public static readonly ParticleRecipe Blood = new()
    {
        Burst = 8, Life = (0.25f, 0.5f), Speed = (35, 95), Gravity = Fall, Size = (1.6f, 3), EndSize = 1,
        Color = Color.Hex(0xff5a4a), EndColor = Color.Hex(0x8a1020, 0.3f),
    };

    /// <summary>
    /// The strong drag stops them soon after a fast start; Frost and Lightning inherit it.
    /// </summary>
    public static readonly ParticleRecipe Sparks = new()
    {
        Burst = 8, Life = (0.15f, 0.35f), Speed = (70, 150), Drag = 3, Size = (1.4f, 2.4f), Color = Color.Hex(0xfff0c0), EndColor = Color.Hex(0xffa040, 0),
    };

    public static readonly ParticleRecipe Flames = new()
    {
        Burst = 12, Life = (0.3f, 0.6f), Speed = (20, 70), Direction = (90, 70), Size = (3, 6), EndSize = 0.5f,
        Color = Color.Hex(0xffd46a), EndColor = Color.Hex(0xe03a1a, 0),
    };

    /// <summary>
    /// Slower and longer-lived than Sparks, with their size and drag.
    /// </summary>
    public static readonly ParticleRecipe Frost =
        Sparks with { Burst = 10, Life = (0.3f, 0.6f), Speed = (25, 80), Color = Color.Hex(0xe8fbff), EndColor = Color.Hex(0x4a90d8, 0) };

    public static readonly ParticleRecipe Lightning = Sparks with { Burst = 12, Color = Color.Hex(0xfffcd0), EndColor = Color.Hex(0x6a7ae0, 0) };

    /// <summary>
    /// Moves exactly as Flames do; the colours alone differ.
    /// </summary>
    public static readonly ParticleRecipe Poison = Flames with { Color = Color.Hex(0xc8ff8a), EndColor = Color.Hex(0x3a8a34, 0) };

    /// <summary>
    /// Keeps the burst of 12, the upward direction and the shrinking of Flames.
    /// </summary>
    public static readonly ParticleRecipe Holy =
        Flames with { Speed = (10, 35), Life = (0.5f, 1), Spawn = new Vector2(26, 8), Color = Color.Hex(0xfff6c8), EndColor = Color.Hex(0xe0a83c, 0) };

    public static readonly ParticleRecipe Stars = new()
    {
        Burst = 12, Life = (0.6f, 1.1f), Speed = (40, 110), Drag = 1, Gravity = new Vector2(0, -60), Size = (5, 9), EndSize = 1,
        Spin = (-200, 200), Sprite = "mark_star",
    };

    /// <summary>Falls over the whole board.</summary>
    public static readonly ParticleRecipe GoldRain = new()
    {
        Rate = 70, Duration = 1.1f, Life = (0.8f, 1.4f), Speed = (60, 150), Direction = (-90, 12), Spawn = new Vector2(330, 60), Size = (2, 5), EndSize = 1,
        Color = Color.Hex(0xfff2b8), EndColor = Color.Hex(0xffb040, 0),
    };

    /// <summary>
    /// Aimed at 70 where straight up is 90, so the flock leans to one side.
    /// </summary>
    public static readonly ParticleRecipe Bats = new()
    {
        Burst = 7, Life = (0.5f, 0.9f), Speed = (40, 90), Direction = (70, 60), Size = (9, 14), EndSize = 6, Sprite = "fx_bat",
    };

    /// <summary>What a thing leaves behind it in the air.</summary>
    public static ParticleRecipe Trail(uint color) => new()
    {
        Rate = 45, StaysBehind = true, Life = (0.2f, 0.45f), Speed = (2, 10), Spawn = new Vector2(3), Size = (2, 3.4f), EndSize = 0.3f,
        Color = Color.Hex(color, 0.9f), EndColor = Color.Hex(color, 0),
    };
}
