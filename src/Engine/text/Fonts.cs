using HarfBuzzSharp;

namespace Gorvath.Engine;

/// <summary>The typefaces of the game: Cinzel for titles, Alegreya Sans for the rest, Noto Sans for Chinese and Japanese.</summary>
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
        Chinese = new("NotoSansSC_400Regular.ttf"),
        ChineseBold = new("NotoSansSC_700Bold.ttf"),
        Japanese = new("NotoSansJP_400Regular.ttf"),
        JapaneseBold = new("NotoSansJP_700Bold.ttf");

    // Each knows signs that the other lacks.
    private static readonly FontChain[]
        Chains = MakeChains([Chinese], [ChineseBold]),
        JapaneseChains = MakeChains([Japanese, Chinese], [JapaneseBold, ChineseBold]);

    /// <summary>Japanese and Chinese share many signs and write them in different shapes.</summary>
    public static bool IsJapanese { get; set; }

    /// <summary>
    /// Opens the fonts of a role on another thread. The first drawing of all waits while the system's fonts are
    /// searched (about half a millisecond each, on Linux): whoever starts this first can open the window meanwhile.
    /// </summary>
    public static void Prepare(FontRole role) => Task.Run(() => Of(role).Links[0].Open());

    /// <summary>What the build ships.</summary>
    internal static IEnumerable<string> FileNames => JapaneseChains.SelectMany(static chain => chain.Links).Select(static link => link.File.Name).Distinct();

    internal static FontChain Of(FontRole role) => (IsJapanese ? JapaneseChains : Chains)[(int)role];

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

    private static FontChain[] MakeChains(FontFile[] wide, FontFile[] wideBold) =>
    [
        new(0.643f, [new FontLink(Medium, 1, Plain), .. wide.Select(static file => new FontLink(file, 0.92f))]),
        new(0.643f, [new FontLink(Bold, 1, Plain), .. wideBold.Select(static file => new FontLink(file, 0.92f))]),
        new(0.643f, [new FontLink(Heavy, 1, Plain), .. wideBold.Select(static file => new FontLink(file, 0.92f))]),
        new(0.7f, [new FontLink(Title, 1, Plain), new FontLink(Bold, 1.09f, SmallCapitals), .. wideBold.Select(static file => new FontLink(file, 0.96f))]),
        new(0.7f, [new FontLink(Logo, 1, Plain), new FontLink(Heavy, 1.09f, SmallCapitals), .. wideBold.Select(static file => new FontLink(file, 0.96f))]),
    ];

    private static FileNotFoundException Missing(string file) =>
        new($"The font {file} is missing: build or install the game anew.", file);

    private static Feature[] Features(params string[] names) => Array.ConvertAll(names, Feature.Parse);
}
