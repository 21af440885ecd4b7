namespace Gorvath;

/// <summary>
/// Life or mana that a lower maximum has cut off because something was taken off. Whoever puts it on again in the same round has them
/// back, unless a blow or a price has hurt him meanwhile: dressing must never heal what they have taken.
/// </summary>
internal readonly struct CutPoints(int points)
{
    private readonly int round = Round.Number;

    /// <summary>None in a later round.</summary>
    private int Left => round == Round.Number ? points : 0;

    /// <summary>He has changed his clothes: what finds no room any more is cut off, and new room is filled with what was cut before.</summary>
    public CutPoints Fit(ref int have, int oldMaximum, int maximum)
    {
        int back = Math.Clamp(maximum - oldMaximum, 0, Left), whole = have + back;
        have = Math.Min(whole, maximum);
        return new(Left - back + whole - have);
    }
}
