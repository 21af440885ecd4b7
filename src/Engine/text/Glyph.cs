namespace Gorvath.Engine;

/// <summary>A drawn sign of a shaped text. Offsets are in shares of the font size, y downward.</summary>
/// <param name="Index">The character it belongs to.</param>
/// <param name="X">From the left edge of that character.</param>
internal readonly record struct Glyph(ushort Id, FontLink Link, int Index, float X, float Y);
