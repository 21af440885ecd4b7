namespace Gorvath.Engine;

/// <summary>Music: parts that play together.</summary>
internal sealed class Tune
{
    public required double Seconds { get; init; }
    public required MusicScale Scale { get; init; }
    public List<TunePart> Parts { get; } = [];
}
