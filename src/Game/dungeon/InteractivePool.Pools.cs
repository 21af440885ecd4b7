using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// Traps, terrain and helpers: the floors have none yet, so what a cell rolls of them leaves it empty.
public static partial class InteractivePool
{
    public static void InitInteractivePool() { }

    public static void ClearTrap() { }

    public static SceneObject? GenerateTrap(Vector2 matrixPos, TrapType type, bool isDisplay) => null;

    public static SceneObject? GenerateTerrain(Vector2 matrixPos, TerrainType type, bool isDisplay) => null;

    private static void PutAuxiliary(MaskGrid cover) { }
}
