using SkiaSharp;

namespace Gorvath.Engine;

internal static class PictureTones
{
    public static SKColorFilter? ToFilter(this PictureTone tone) => tone switch
    {
        PictureTone.Dim => Mix(colour: 0.2f, light: 0.58f, shift: 0),
        PictureTone.Bright => Mix(colour: 1.05f, light: 1.12f, shift: 0.05f),
        PictureTone.Deep => Mix(colour: 1, light: 0.74f, shift: 0),
        PictureTone.Grey => Mix(colour: 0.1f, light: 0.85f, shift: 0),
        _ => null,
    };

    private static SKColorFilter Mix(float colour, float light, float shift)
    {
        const float red = 0.3f, green = 0.59f, blue = 0.11f; // how bright the eye sees them
        float grey = (1 - colour) * light, own = colour * light;
        const float violet = 1.12f; // plain grey looks green in these rooms
        return SKColorFilter.CreateColorMatrix(
        [
            red * grey + own, green * grey, blue * grey, 0, shift,
            red * grey, green * grey + own, blue * grey, 0, shift,
            red * grey * violet, green * grey * violet, blue * grey * violet + own, 0, shift,
            0, 0, 0, 1, 0,
        ]);
    }
}
