namespace Gorvath;

public static partial class NpcManager
{
    /// <summary>The floor on which each kind was last met in this run.</summary>
    public static readonly FloorMark<Dictionary<NpcType, int>> preAppearMap = new([]);
}
