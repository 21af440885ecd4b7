using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>The drawn bitmaps of all pictures. The least lately used ones go when there are too many.</summary>
internal static class PictureCache
{
    /// <summary>Six screens full: the one that is shown, the next one and what lies on them.</summary>
    private static long MostBytes => 6L * 4 * Screen.PixelWidth * Screen.PixelHeight;

    private static readonly Lock Guard = new();
    private static long bytes, uses;

    public static long Bytes => bytes;

    /// <summary>Only for the thread that shows pictures: it frees old bitmaps, which nobody else may then be drawing.</summary>
    public static PictureBitmap Get(Picture picture, SKSizeI size, float unit)
    {
        var bitmap = Prepare(picture, size, unit);
        if (bytes > MostBytes) Free(bitmap);
        return bitmap;
    }

    /// <summary>For any thread.</summary>
    public static PictureBitmap Prepare(Picture picture, SKSizeI size, float unit)
    {
        if (Find(picture, size, unit) is { } known) return known;
        var made = new PictureBitmap(picture, size, unit); // outside the lock: this is the slow part
        lock (Guard)
        {
            if (Find(picture, size, unit) is { } other) return other; // another thread was faster
            picture.Bitmaps.Add(made);
            bytes += made.Bytes;
            (made.UsedAt, made.UsedIn) = (++uses, Clock.Frame);
            return made;
        }
    }

    /// <summary>The one that was used last, of any size.</summary>
    public static PictureBitmap? Latest(Picture picture)
    {
        lock (Guard) return picture.Bitmaps.MaxBy(static bitmap => bitmap.UsedAt);
    }

    public static PictureBitmap? Find(Picture picture, SKSizeI size, float unit)
    {
        lock (Guard)
        {
            foreach (var bitmap in picture.Bitmaps)
            {
                if (bitmap.Size != size || MathF.Abs(bitmap.Unit - unit) > 0.01f) continue;
                (bitmap.UsedAt, bitmap.UsedIn) = (++uses, Clock.Frame);
                return bitmap;
            }
            return null;
        }
    }

    /// <summary>A bitmap has grown.</summary>
    public static void Count(long more)
    {
        lock (Guard) bytes += more;
    }

    /// <summary>For a picture that nobody will show again.</summary>
    public static void Free(Picture picture)
    {
        lock (Guard)
        {
            foreach (var bitmap in picture.Bitmaps) bytes -= bitmap.Bytes;
            picture.Bitmaps.Clear();
        }
    }

    /// <summary>
    /// For the same thread as <see cref="Get"/>: those that nobody has shown since the window took its size, and the large ones
    /// that belonged to an earlier scene.
    /// </summary>
    public static void FreeUnused(long resizedIn, long loadedIn)
    {
        long large = Screen.PixelWidth * Screen.PixelHeight; // in bytes: a quarter of the screen
        lock (Guard)
        {
            foreach (var (picture, bitmap) in OldestFirst())
            {
                if (bitmap.UsedIn < resizedIn || bitmap.UsedIn < loadedIn && bitmap.Bytes > large) Free(picture, bitmap);
            }
        }
    }

    private static void Free(PictureBitmap needed)
    {
        lock (Guard)
        {
            foreach (var (picture, bitmap) in OldestFirst())
            {
                if (bytes <= MostBytes * 3 / 4) return;
                if (bitmap == needed || Clock.Frame - bitmap.UsedIn is 0 or 1) continue; // it is on the screen
                Free(picture, bitmap);
            }
        }
    }

    private static void Free(Picture picture, PictureBitmap bitmap)
    {
        picture.Bitmaps.Remove(bitmap);
        bytes -= bitmap.Bytes;
        bitmap.Free();
    }

    private static List<(Picture Picture, PictureBitmap Bitmap)> OldestFirst() =>
        [.. Pictures.All.SelectMany(static picture => picture.Bitmaps.Select(bitmap => (picture, bitmap))).OrderBy(static pair => pair.bitmap.UsedAt)];
}
