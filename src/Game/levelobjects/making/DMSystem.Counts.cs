namespace Gorvath;

// What whoever fills a floor counts.
public static partial class DMSystem
{
    /// <summary>What was generated, for developers.</summary>
    public static string debugStr = "Just Right \n";

    /// <summary>Keys that monsters of this floor carry.</summary>
    public static int genKeys;

    /// <summary>The floor of the last god in this run.</summary>
    public static readonly FloorMark<int> godPreAppearedFloor = new(0);
    public static readonly int godAppearInterval = 5;

    /// <summary>Where the furnace and the trader hide that <see cref="ElementsFactory"/> has placed.</summary>
    public static MaskGrid? furnaceMask, businessmanMask;

    static DMSystem() => GameData.onClearByLevel += static () => furnaceMask = businessmanMask = null;
}
