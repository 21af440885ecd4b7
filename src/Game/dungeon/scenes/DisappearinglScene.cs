using System.Numerics;

namespace Gorvath;

/// <summary>Floors that sink: none does yet.</summary>
public static class DisappearinglScene
{
    public static void RemoveFromDisappearedList(Vector2 cell) { }
}
