namespace Gorvath.Engine;

/// <summary>All clips by their path. A recipe is read when its clip is first asked for.</summary>
public static class Sounds
{
    private static readonly Lock Gate = new();
    private static readonly Dictionary<string, Entry> Entries = [];

    /// <summary>Takes in a file of recipes; their clips are found as <paramref name="folder"/> and their name.</summary>
    /// <param name="folder">"Sound/fx/", say; empty for instruments, which only tunes use.</param>
    public static void Read(string folder, string file, string text)
    {
        lock (Gate)
        {
            Entry? entry = null;
            int number = 0;
            foreach (var rest in text.AsSpan().EnumerateLines())
            {
                number++;
                int comment = rest.StartsWith('#') ? 0 : rest.IndexOf(" #");
                var line = (comment < 0 ? rest : rest[..comment]).TrimEnd();
                if (line.Length == 0) continue;
                if (!char.IsWhiteSpace(line[0]))
                {
                    int end = line.IndexOf(' ');
                    string name = (end < 0 ? line : line[..end]).ToString();
                    entry = new Entry(file);
                    if (!Entries.TryAdd(folder + name, entry)) throw new FormatException($"{file}({number}): there is another '{name}'");
                }
                if (entry is null) throw new FormatException($"{file}({number}): a recipe begins with its name at the left edge");
                entry.Lines.Add((number, line.ToString()));
            }
        }
    }

    /// <summary>So many of the shortest clips are ready before they are first heard: 2.4 MB.</summary>
    private const int Ready = 35;

    /// <summary>Reads all recipes in the background, so that no frame has to when their clips are asked for.</summary>
    public static void Prepare() => Task.Run(static () =>
    {
        string[] paths;
        lock (Gate) paths = [.. Entries.Keys];
        var clips = paths.Where(static path => path.Contains('/')).Select(Find).OfType<SoundClip>().ToArray(); // instruments lie in no folder
        foreach (var clip in clips.OrderBy(static clip => clip.Frames).Take(Ready)) clip.Render();
    });

    /// <summary>Null when there is no such clip.</summary>
    public static SoundClip? Find(string path)
    {
        lock (Gate)
        {
            if (!Entries.TryGetValue(path, out var entry)) return null;
            try
            {
                return entry.Clip;
            }
            catch (FormatException e)
            {
                Log.Error($"The sound {path} is silent: {e.Message}");
                Entries.Remove(path);
                return null;
            }
        }
    }

    /// <summary>Everything that has been read, in order; for tools and tests.</summary>
    internal static IEnumerable<string> Paths => Entries.Keys;

    /// <summary>What is wrong with the recipes, one line each, as "file(line): fault".</summary>
    internal static IEnumerable<string> Faults()
    {
        foreach (var entry in Entries.Values)
        {
            string? fault = null;
            try
            {
                foreach (var part in entry.Clip.Recipe.Tune?.Parts ?? [])
                {
                    if (!Entries.ContainsKey(part.Instrument)) fault = $"{part.Place}: there is no instrument '{part.Instrument}' in instruments.txt";
                }
            }
            catch (FormatException e)
            {
                fault = e.Message;
            }
            if (fault != null) yield return fault;
        }
    }

    internal static SoundRecipe? Instrument(string name) => Find(name)?.Recipe;

    private sealed class Entry(string file)
    {
        private SoundClip? clip;

        public List<(int Number, string Text)> Lines { get; } = [];

        public SoundClip Clip => clip ??= new SoundClip(RecipeReader.Read([.. Lines.Select(line => new RecipeLine($"{file}({line.Number})", line.Text))]));
    }
}
