namespace Gorvath;

/// <summary>
/// Life or mana that a lower maximum has cut off because something was taken off. Whoever puts it on again in the same round has them
/// back, unless anything else has moved them meanwhile: dressing must never heal what a blow or a price has taken.
/// </summary>
internal readonly struct CutPoints(int points)
{
    private readonly int round = Round.Number;

    /// <summary>None in a later round.</summary>
    public int Left => round == Round.Number ? points : 0;
}
