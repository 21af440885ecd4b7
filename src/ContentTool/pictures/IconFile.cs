/*
 * Draws one look at six sizes as PNG and packs the results into an icon file: a header, an entry
 * of 16 bytes for each picture, then the pictures in the same order.
 */
using Gorvath.Engine;

namespace Gorvath.ContentTool;

/// <summary>The program's icon on Windows: one picture, drawn for each size.</summary>
internal static class IconFile
{
    private static readonly int[] Sizes = [16, 24, 32, 48, 64, 256];

    public static byte[] Make(Look look)
    {
        byte[][] pictures = [.. Sizes.Select(size => Painter.Png(size, size, painter =>
        {
            // Scales by height alone.
            using var scope = painter.At(0, 0, size / look.Size.Y);
            look.Draw(painter, look.Size);
        }))];
        using var stream = new MemoryStream();
        using var file = new BinaryWriter(stream);
        file.Write([0, 0, 1, 0, (byte)Sizes.Length, 0]);
        // The first picture lies behind header and entries, at 6 + 16 * 6 = 102.
        int place = 6 + 16 * Sizes.Length;
        for (int i = 0; i < Sizes.Length; i++)
        {
            byte edge = (byte)Sizes[i]; // 0 stands for 256
            file.Write([edge, edge, 0, 0, 1, 0, 32, 0]);
            file.Write(pictures[i].Length);
            file.Write(place);
            place += pictures[i].Length;
        }
        foreach (byte[] picture in pictures) file.Write(picture);
        return stream.ToArray();
    }
}
