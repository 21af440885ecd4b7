using System.Numerics;

namespace Gorvath.Engine;

/// <summary>The system's pointer: a picture by name, or none.</summary>
public static class MouseCursor
{
    /// <summary>Empty for the system's own arrow.</summary>
    public static string Picture { get; private set; } = "";

    /// <summary>The point that points, from the picture's upper left corner, in canvas units.</summary>
    public static Vector2 HotSpot { get; private set; }

    public static bool IsVisible { get; private set; } = true;

    internal static event Action? Changed;

    public static void Set(string picture, Vector2 hotSpot = default)
    {
        if (picture == Picture && hotSpot == HotSpot) return;
        (Picture, HotSpot) = (picture, hotSpot);
        Changed?.Invoke();
    }

    public static void Show(bool isVisible)
    {
        if (isVisible == IsVisible) return;
        IsVisible = isVisible;
        if (!isVisible) Pointer.Leave();
        Changed?.Invoke();
    }

    internal static void Reset()
    {
        Set("");
        Show(true);
    }
}
