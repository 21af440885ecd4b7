using Gorvath.Engine;

namespace Gorvath;

/// <summary>Brings the recipes of content/sounds to the engine, which renders them when they are first heard.</summary>
public static class SoundRecipes
{
    private const string Resource = "sounds/";

    private static bool isLoaded;

    public static void Load()
    {
        if (isLoaded) return;
        isLoaded = true;
        var assembly = typeof(SoundRecipes).Assembly;
        foreach (string name in assembly.GetManifestResourceNames())
        {
            if (!name.StartsWith(Resource, StringComparison.Ordinal)) continue;
            using var reader = new StreamReader(assembly.GetManifestResourceStream(name)!);
            Read(name, reader.ReadToEnd());
        }
    }

    /// <summary>The first word of the file's name is the folder of its clips: "bg_depths.txt" holds music.</summary>
    public static void Read(string file, string text)
    {
        string kind = Path.GetFileNameWithoutExtension(file).Split('_')[0];
        Sounds.Read(kind == "instruments" ? "" : $"Sound/Source/{kind}/", file, text);
    }
}
