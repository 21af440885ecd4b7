namespace Gorvath.Engine;

/// <summary>The fonts of a role, in the order in which they are asked for a character.</summary>
/// <param name="CapHeight">Height of a capital of the first font, in shares of the size.</param>
internal sealed record FontChain(float CapHeight, params FontLink[] Links)
{
    /// <summary>The font that draws a character; the first one shows a box for what none of them knows.</summary>
    public FontLink For(int codepoint)
    {
        foreach (var link in Links)
        {
            if (!link.Has(codepoint)) continue;
            // As the fonts have them, the marks of better and worse are too small to see.
            return codepoint is '▲' or '▼' ? link with { Scale = link.Scale * 1.6f } : link;
        }
        return Links[0];
    }

    /// <summary>The font of Chinese or Japanese: signs stand side by side in it.</summary>
    public FontLink Wide { get; } = Array.Find(Links, static link => link.Features is null)!;
}
