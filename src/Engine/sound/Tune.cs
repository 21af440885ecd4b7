namespace Gorvath.Engine;

/// <summary>Music: parts that play together.</summary>
internal sealed record Tune
{
    /// <summary>How long one pass of the loop takes.</summary>
    public required double Seconds { get; init; }

    /// <summary>Passes that differ before all begins again: some instruments rest in some of them.</summary>
    public required int Passes { get; init; }
    public required MusicScale Scale { get; init; }
    public List<TunePart> Parts { get; init; } = [];
}
