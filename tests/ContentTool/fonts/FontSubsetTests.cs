/*
 * Checks that FontSubset.Make keeps the wanted characters unchanged and drops the others. The test
 * loads the whole font and the subset with SkiaSharp at the same size, then compares them
 * character by character.
 */
using Gorvath.ContentTool;
using SkiaSharp;

namespace Gorvath.Tests;

public sealed class FontSubsetTests
{
    [Fact]
    public void Kept_characters_look_the_same_and_others_are_gone()
    {
        const string kept = "金币▲，ア";
        byte[] file = File.ReadAllBytes(Packages("NotoSansSC_400Regular.ttf"));
        using var whole = new SKFont(SKTypeface.FromData(SKData.CreateCopy(file)), 1000);
        byte[] subset = FontSubset.Make(file, kept.EnumerateRunes().Select(static rune => rune.Value).ToHashSet());
        using var cut = new SKFont(SKTypeface.FromData(SKData.CreateCopy(subset)), 1000);
        foreach (var rune in kept.EnumerateRunes())
        {
            // Glyph numbers may differ between the two fonts, so each font is asked for its own,
            // and outline and width are compared instead. Glyph 0 means that the font lacks the
            // character.
            ushort before = whole.GetGlyph(rune.Value), after = cut.GetGlyph(rune.Value);
            Assert.NotEqual(0, after);
            Assert.Equal(whole.GetGlyphPath(before)!.ToSvgPathData(), cut.GetGlyphPath(after)!.ToSvgPathData());
            Assert.Equal(whole.MeasureText([before]), cut.MeasureText([after]));
        }
        // 'B' isn't among the kept characters, so it has to be gone.
        Assert.Equal(0, cut.GetGlyph('B'));
        Assert.Equal(whole.Metrics.Descent, cut.Metrics.Descent);
    }

    /// <summary>The font as its package has it, not the one that the build has cut already.</summary>
    private static string Packages(string name)
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(folder.FullName, "node_modules"))) folder = folder.Parent!;
        // Single fails unless exactly one file has this name.
        return Directory.EnumerateFiles(Path.Combine(folder.FullName, "node_modules", "@expo-google-fonts"), name, SearchOption.AllDirectories).Single();
    }
}
