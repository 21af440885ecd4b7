namespace Gorvath.Engine;

/// <summary>A finished clip: its samples, left and right in turn, and what was measured on the way.</summary>
/// <param name="Loudness">In decibels below full scale, as an ear weighs it.</param>
/// <param name="Peak">The highest sample; 1 is full scale.</param>
/// <param name="Level">The factor that brought it to that loudness.</param>
internal sealed record RenderedSound(short[] Samples, float Loudness, float Peak, float Level)
{
    /// <summary>Null when each pass is like the first.</summary>
    public PassWriter? Passes { get; init; }
}
