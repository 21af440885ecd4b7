namespace Gorvath.Engine;

/// <summary>An instrument with all notes it plays in a tune.</summary>
internal sealed class TunePart
{
    public required string Instrument { get; init; }
    public required string Place { get; init; }
    public float Volume { get; init; } = 1;
    public float Pan { get; init; }

    /// <summary>Written in notes of its own, not in steps of the chords.</summary>
    public bool IsMelody { get; init; }

    /// <summary>Each written bar without its pitches: "x - . x" begins a note, holds it, rests, and begins another.</summary>
    public required IReadOnlyList<string> Rhythms { get; init; }

    /// <summary>Its moments run on from the first pass to the last.</summary>
    public List<TuneNote> Notes { get; } = [];
}
