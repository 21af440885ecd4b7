namespace Gorvath.Engine;

/// <summary>A finished clip, and what was measured on the way.</summary>
internal sealed class RenderedSound(PackedSamples first, int passes)
{
    private readonly PackedSamples?[] passes = [first, .. new PackedSamples?[passes - 1]];

    /// <summary>In decibels below full scale, as an ear weighs it.</summary>
    public required float Loudness { get; init; }

    /// <summary>The highest sample; 1 is full scale.</summary>
    public required float Peak { get; init; }

    /// <summary>The factor that brought it to that loudness.</summary>
    public required float Level { get; init; }

    /// <summary>A tune sounds anew until all its passes have been heard. One that is not yet composed sounds like the first.</summary>
    public PackedSamples Pass(long number) => Volatile.Read(ref passes[number % passes.Length]) ?? first;

    /// <summary>Composes the passes after the first.</summary>
    public void Complete(SoundRecipe recipe)
    {
        for (int i = 1; i < passes.Length; i++) passes[i] ??= ClipRenderer.RenderPass(i, Level, recipe, Sounds.Instrument);
    }
}
