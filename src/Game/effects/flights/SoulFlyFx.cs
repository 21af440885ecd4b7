namespace Gorvath;

/// <summary>Souls on their way to the bottle, which they fill when they land.</summary>
public sealed class SoulFlyFx : PositionFxBase
{
    public int soul = 1;

    /// <summary>Off when a monster steals them.</summary>
    public bool restore = true;

    public override bool IsAwaited => restore;

    public override void EndWork()
    {
        base.EndWork();
        if (restore) MagicBltUI.IncreaseVal(soul);
    }
}
