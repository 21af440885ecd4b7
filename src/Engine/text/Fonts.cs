using HarfBuzzSharp;

namespace Gorvath.Engine;

/// <summary>The typefaces of the game: Cinzel for titles, Alegreya Sans for the rest, Noto Sans SC for Chinese and Japanese.</summary>
public static class Fonts
{
    // The figures of Alegreya Sans dance up and down and have different widths unless they are told not to.
    // Joined letters (fi) would appear at once in text that is typed letter by letter.
    private static readonly Feature[] Plain = Features("lnum", "tnum", "-liga");

    // Cinzel has no Cyrillic; its lower case are small capitals, and these Alegreya Sans has too.
    private static readonly Feature[] SmallCapitals = Features("lnum", "tnum", "-liga", "smcp");

    private static readonly FontFile
        Medium = new("AlegreyaSans_500Medium.ttf"),
        Bold = new("AlegreyaSans_700Bold.ttf"),
        Heavy = new("AlegreyaSans_800ExtraBold.ttf"),
        Title = new("Cinzel_700Bold.ttf"),
        Logo = new("Cinzel_900Black.ttf"),
        Wide = new("NotoSansSC_400Regular.ttf"),
        WideBold = new("NotoSansSC_700Bold.ttf");

    private static readonly FontChain[] Chains =
    [
        new(0.643f, new FontLink(Medium, 1, Plain), new FontLink(Wide, 0.92f)),
        new(0.643f, new FontLink(Bold, 1, Plain), new FontLink(WideBold, 0.92f)),
        new(0.643f, new FontLink(Heavy, 1, Plain), new FontLink(WideBold, 0.92f)),
        new(0.7f, new FontLink(Title, 1, Plain), new FontLink(Bold, 1.09f, SmallCapitals), new FontLink(WideBold, 0.96f)),
        new(0.7f, new FontLink(Logo, 1, Plain), new FontLink(Heavy, 1.09f, SmallCapitals), new FontLink(WideBold, 0.96f)),
    ];

    /// <summary>
    /// Opens the fonts of a role on another thread. The first drawing of all waits while the system's fonts are
    /// searched (about half a millisecond each, on Linux): whoever starts this first can open the window meanwhile.
    /// </summary>
    public static void Prepare(FontRole role) => Task.Run(() => Of(role).Links[0].Open());

    /// <summary>What the build ships.</summary>
    internal static IEnumerable<string> FileNames => Chains.SelectMany(static chain => chain.Links).Select(static link => link.File.Name).Distinct();

    internal static FontChain Of(FontRole role) => Chains[(int)role];

    /// <summary>Beside the program, or in the packages that the build copies them from.</summary>
    internal static string Locate(string name)
    {
        string file = Path.Combine(AppContext.BaseDirectory, "data", "fonts", name);
        if (File.Exists(file)) return file;
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            string packages = Path.Combine(folder.FullName, "node_modules", "@expo-google-fonts");
            if (!Directory.Exists(packages)) continue;
            return Directory.EnumerateFiles(packages, name, SearchOption.AllDirectories).FirstOrDefault() ?? throw Missing(file);
        }
        throw Missing(file);
    }

    private static FileNotFoundException Missing(string file) =>
        new($"The font {file} is missing: build or install the game anew.", file);

    private static Feature[] Features(params string[] names) => Array.ConvertAll(names, Feature.Parse);
}
