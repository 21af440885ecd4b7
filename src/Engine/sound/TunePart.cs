namespace Gorvath.Engine;

/// <summary>An instrument with all notes it plays in a tune.</summary>
internal sealed class TunePart
{
    public required string Instrument { get; init; }
    public required string Place { get; init; }
    public float Volume { get; init; } = 1;
    public float Pan { get; init; }
    public List<TuneNote> Notes { get; } = [];
}
