/*
 * Draws the dragged item's sprite at the pointer and follows it each late step. Callers use the
 * static Set and Clear, which reach the one living cursor through instance and do nothing while
 * there is none.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>What is being dragged, at the pointer.</summary>
public sealed class BackpackCursor : Component
{
    private static BackpackCursor? instance;

    public required Sprite mSprite;

    public static void Set(string sprite, Vector2 size)
    {
        if (instance.OrNone() is not { } cursor) return;
        (cursor.mSprite.SpriteName, cursor.mSprite.Size) = (sprite, size);
        cursor.mSprite.Owner.SetActive(sprite != "");
        // Moves it at once, so that it doesn't first appear where the last drag ended.
        cursor.OnLateStep();
    }

    public static void Clear() => Set("", default);

    protected override void OnCreated()
    {
        // Must come before Clear, which finds the cursor through it.
        instance = this;
        Clear();
    }

    protected override void OnLateStep()
    {
        var half = new Vector2(Screen.CanvasWidth, Screen.CanvasHeight) / 2;
        Owner.Position = Vector2.Clamp(Input.PointerPosition, -half, half);
    }
}
