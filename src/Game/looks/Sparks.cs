/*
 * Holds two particle recipes and a helper that hangs one of them, or another, on a scene object.
 * In both recipes the end colour has an alpha of 0, so the particles fade instead of vanishing at
 * once.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Small lights that move over a still picture.</summary>
public static class Sparks
{
    /// <summary>Out of a bowl of fire.</summary>
    public static readonly ParticleRecipe Embers = new()
    {
        Rate = 5, Life = (0.9f, 1.8f), Speed = (12, 26), Direction = (84, 22), Spawn = new Vector2(12, 3), Size = (0.7f, 1.3f), Drag = 0.2f,
        Color = Color.Hex(0xffc860), EndColor = Color.Hex(0xe0502a, 0), IsCalm = true,
    };

    /// <summary>Out of the deep.</summary>
    public static readonly ParticleRecipe Wisps = new()
    {
        Rate = 3, Life = (2, 4), Speed = (5, 12), Direction = (90, 30), Spawn = new Vector2(44, 30), Size = (0.8f, 1.8f),
        Color = Color.Hex(0xa0fff0, 0.8f), EndColor = Color.Hex(0x2a9a98, 0), IsCalm = true,
    };

    /// <summary>
    /// Makes a new child of parent for each call and returns nothing, so the caller gets no handle
    /// to it.
    /// </summary>
    public static void AddSparks(this SceneObject parent, ParticleRecipe recipe, float x, float y) =>
        new SceneObject("sparks", parent) { Position = new Vector2(x, y) }.Add(new Particles { Recipe = recipe });
}
