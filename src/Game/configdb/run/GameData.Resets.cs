namespace Gorvath;

public static partial class GameData
{
    /// <summary>
    /// A new floor is being built; the old one's lists are empty already. Whoever keeps something of a floor in a static field
    /// forgets it here, and signs in by his static constructor: who was never used has nothing to forget.
    /// </summary>
    public static event Action? onClearByLevel;

    /// <summary>The same for what belongs to a run. It comes before <see cref="onClearByLevel"/>.</summary>
    public static event Action? onResetAllData;
}
