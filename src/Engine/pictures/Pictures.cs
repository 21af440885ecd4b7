using System.Numerics;

namespace Gorvath.Engine;

/// <summary>All pictures by name: those of the picture table and those that a class draws.</summary>
public static class Pictures
{
    private const string FileName = "pictures.bin";

    private static readonly Dictionary<string, Picture> Known = [];
    private static readonly HashSet<string> Missing = [];
    private static readonly Picture Placeholder = new("", new MissingLook());

    private static bool isLoaded;
    private static int ready;

    /// <summary>Set by the window: better a soft picture now than a sharp one that holds up the frame.</summary>
    public static bool DrawsAhead { get; internal set; }

    /// <summary>What the build has made of the pictures in <c>content</c> is read on its first use.</summary>
    private static Dictionary<string, Picture> Loaded
    {
        get
        {
            if (!isLoaded) Load(PictureFile.Read(Resources.ReadBytes(FileName) ??
                throw new FileNotFoundException($"The game's pictures ({FileName}) are missing: build or install the game anew.", FileName)));
            return Known;
        }
    }

    /// <summary>Takes another table in place of the last one.</summary>
    public static void Load(PictureFile table)
    {
        Unload();
        isLoaded = true;
        Silhouettes.Load(table.Silhouettes);
        foreach (var (name, recipe) in table.Recipes) Known.TryAdd(name, new Picture(name, recipe));
    }

    /// <summary>Back to the game's own table, for tests that took another.</summary>
    internal static void Unload()
    {
        isLoaded = false;
        foreach (var picture in Known.Values.Where(static picture => picture.Look is PictureRecipe).ToList()) Unregister(picture.Name);
    }

    /// <summary>A picture that code draws; it takes the place of one of the table.</summary>
    public static void Register(string name, Look look)
    {
        Unregister(name);
        Known[name] = new Picture(name, look);
    }

    internal static void Unregister(string name)
    {
        if (Known.Remove(name, out var old)) PictureCache.Free(old);
    }

    public static Picture? Find(string name) => Loaded.GetValueOrDefault(name);

    /// <summary>For an unknown name a placeholder that nobody overlooks, and one line in the log.</summary>
    public static Picture Get(string name)
    {
        if (Loaded.TryGetValue(name, out var picture)) return picture;
        lock (Missing)
        {
            if (Missing.Add(name)) Log.Error($"No picture is called \"{name}\"; no file of content draws it.");
        }
        return Placeholder;
    }

    internal static void TellReady() => Interlocked.Exchange(ref ready, 1);

    /// <summary>Whether a picture that was shown softly can now be shown as it should be.</summary>
    internal static bool TakeReady() => Interlocked.Exchange(ref ready, 0) != 0;

    public static IReadOnlyCollection<Picture> All => Loaded.Values;

    /// <summary>A bright chequered box.</summary>
    private sealed class MissingLook : Look
    {
        public override Vector2 Size => new(32, 32);

        public override void Draw(Painter painter, Vector2 size)
        {
            var half = size / 2;
            painter.FillBox(new Box(-half.X, -half.Y, half.X, half.Y), Color.Hex(0xff30d0));
            painter.FillBox(new Box(-half.X, 0, 0, half.Y), Color.Hex(0x301028));
            painter.FillBox(new Box(0, -half.Y, half.X, 0), Color.Hex(0x301028));
        }
    }
}
