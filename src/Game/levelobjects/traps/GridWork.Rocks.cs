/*
 * Tells whether a cover that Get8GridList yields for a cell hides a RockTrap.
 */
using System.Numerics;

namespace Gorvath;

public static partial class GridWork
{
    public static bool CheckElementAroundForRock(Vector2 matrixPos) =>
        Get8GridList(matrixPos).Exists(static cover => cover.bindType == MaskGridBindType.eTrap && cover.bindObject?.Get<RockTrap>() != null);
}
