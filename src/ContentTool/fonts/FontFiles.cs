using Gorvath.Engine;

namespace Gorvath.ContentTool;

/// <summary>The fonts that the engine asks for, with their licences. The large ones keep only the characters that the game writes.</summary>
internal static class FontFiles
{
    private const int Large = 1 << 20;

    public static void Write(OutputFolder output, string root)
    {
        var characters = new Lazy<HashSet<int>>(() => Characters(root));
        foreach (string name in Fonts.FileNames)
        {
            string file = Fonts.Locate(name);
            byte[] font = File.ReadAllBytes(file);
            output.Write(Path.Combine("fonts", name), font.Length < Large ? font : FontSubset.Make(font, characters.Value));
            string package = Path.GetDirectoryName(Path.GetDirectoryName(file))!;
            output.Write(Path.Combine("fonts", Path.GetFileName(package) + "-license"), File.ReadAllBytes(Path.Combine(package, "LICENSE_FONT")));
        }
    }

    /// <summary>Whatever stands in a text or in the code, and the signs and syllables of Japanese.</summary>
    private static HashSet<int> Characters(string root) =>
    [
        .. from file in Directory.EnumerateFiles(Path.Combine(root, "content"), "*.txt", SearchOption.AllDirectories)
               .Concat(Directory.EnumerateFiles(Path.Combine(root, "src"), "*.cs", SearchOption.AllDirectories))
           from rune in File.ReadAllText(file).EnumerateRunes()
           select rune.Value,
        .. Enumerable.Range(0x3000, 0x100),
        .. Enumerable.Range(0xff00, 0xf0),
    ];
}
