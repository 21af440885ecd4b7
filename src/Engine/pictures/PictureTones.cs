/*
 * Turns a tone into a Skia colour filter, or null where the colours stay as they are. Both helpers
 * fill a matrix whose rows give the new red, green, blue and alpha, each from four weights and a
 * constant; alpha is kept. Each filter is made anew, and the caller disposes it.
 */
using SkiaSharp;

namespace Gorvath.Engine;

internal static class PictureTones
{
    /// <summary>
    /// They add up to 1, so white stays white.
    /// </summary>
    private const float Red = 0.3f, Green = 0.59f, Blue = 0.11f; // how bright the eye sees them

    public static SKColorFilter? ToFilter(this PictureTone tone) => tone switch
    {
        PictureTone.Dim => Mix(colour: 0.2f, light: 0.58f, shift: 0),
        PictureTone.Bright => Mix(colour: 1.05f, light: 1.12f, shift: 0.05f),
        PictureTone.Deep => Mix(colour: 1, light: 0.74f, shift: 0),
        PictureTone.Grey => Mix(colour: 0.1f, light: 0.85f, shift: 0),
        PictureTone.Stone => Paint(Color.Hex(0x2a2522), Color.Hex(0xf4ead8)),
        PictureTone.Spent => Paint(Color.Hex(0x453c38), Color.Hex(0x8a7e74)),
        _ => null,
    };

    /// <summary>Everything in shades between two colours.</summary>
    private static SKColorFilter Paint(Color dark, Color light)
    {
        return SKColorFilter.CreateColorMatrix([.. Shades(dark.R, light.R), .. Shades(dark.G, light.G), .. Shades(dark.B, light.B), 0, 0, 0, 1, 0]);

        static float[] Shades(byte from, byte to)
        {
            // For stone, red runs from 42 to 244: black gives 42 / 255 = 0.165, and white adds 202
            // / 255 = 0.792.
            float range = (to - from) / 255f;
            return [Red * range, Green * range, Blue * range, 0, from / 255f];
        }
    }

    private static SKColorFilter Mix(float colour, float light, float shift)
    {
        // The two add up to light: dim has 0.464 of grey and 0.116 of its own colour, together
        // 0.58. A colour above 1 makes grey negative, which strengthens the colours.
        float grey = (1 - colour) * light, own = colour * light;
        const float violet = 1.12f; // plain grey looks green in these rooms
        return SKColorFilter.CreateColorMatrix(
        [
            Red * grey + own, Green * grey, Blue * grey, 0, shift,
            Red * grey, Green * grey + own, Blue * grey, 0, shift,
            Red * grey * violet, Green * grey * violet, Blue * grey * violet + own, 0, shift,
            0, 0, 0, 1, 0,
        ]);
    }
}
