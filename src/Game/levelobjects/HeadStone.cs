/*
 * Shows one of several gravestone pictures, drawn by chance when it starts.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>What is left of a monster.</summary>
public sealed class HeadStone : GridBase
{
    private const int Pictures = 6;

    public required Sprite sprite;

    public static string GetSkullObjName(int row, int col) => CellNames.Of("skull_", row, col);

    /// <summary>
    /// Pictures + 1 lets the sixth be drawn: names run from headstone_01 to headstone_06.
    /// </summary>
    protected override void OnStarted() => sprite.SpriteName = $"headstone_0{Chance.Looks.Range(1, Pictures + 1)}";
}
