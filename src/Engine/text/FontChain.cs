namespace Gorvath.Engine;

/// <summary>The fonts of a role, in the order in which they are asked for a character.</summary>
/// <param name="CapHeight">Height of a capital of the first font, in shares of the size.</param>
internal sealed record FontChain(float CapHeight, params FontLink[] Links)
{
    // As the font has them, the marks of better and worse are too small to see.
    private readonly FontLink marks = Links[0] with { Scale = 1.6f };

    /// <summary>The font that draws a character; the first one shows a box for what none of them knows.</summary>
    public FontLink For(int codepoint)
    {
        if (codepoint is '▲' or '▼') return marks;
        foreach (var link in Links)
        {
            if (link.Has(codepoint)) return link;
        }
        return Links[0];
    }

    /// <summary>The font of Chinese and Japanese.</summary>
    public FontLink Wide => Links[^1];
}
