/*
 * Keeps a colour as four bytes and converts to and from shares of 0 to 1, rounding to the nearest
 * byte.
 */
namespace Gorvath.Engine;

/// <summary>A colour with its opacity, not premultiplied.</summary>
public readonly record struct Color(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Color White = new(255, 255, 255);
    public static readonly Color Black = new(0, 0, 0);

    /// <summary>From the usual notation: 0xffb30e.</summary>
    public static Color Hex(uint rgb, float alpha = 1) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb, ToByte(alpha));

    public float Alpha => A / 255f;

    public Color WithAlpha(float alpha) => this with { A = ToByte(alpha) };

    /// <summary>
    /// Opacity is mixed like the other channels. A share outside 0 to 1 goes on past the ends until
    /// a channel stops at 0 or 255.
    /// </summary>
    public static Color Lerp(Color from, Color to, float share) => new(
        Mix(from.R, to.R, share), Mix(from.G, to.G, share), Mix(from.B, to.B, share), Mix(from.A, to.A, share));

    private static byte Mix(byte from, byte to, float share) => (byte)Math.Clamp(from + (to - from) * share + 0.5f, 0, 255);

    /// <summary>
    /// Clamped before the cast, so 1.2 gives 255; 0.5 gives 128.
    /// </summary>
    private static byte ToByte(float share) => (byte)Math.Clamp(share * 255 + 0.5f, 0, 255);
}
