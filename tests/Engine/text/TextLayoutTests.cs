/*
 * Checks how TextLayout breaks, cuts, shrinks, locates and draws text. Limits are mostly given as
 * a sample text whose width is measured, so the cases don't hang on the numbers of a font. Wrapped
 * lines are compared as one string with a bar between them, and drawing is compared pixel by pixel
 * through Paint.
 */
using System.Numerics;
using Gorvath.Engine;
using SkiaSharp;

namespace Gorvath.Tests;

public class TextLayoutTests
{
    /// <summary>
    /// Measured in the default style, which the wrapping and cutting tests use too, so both widths
    /// fit together.
    /// </summary>
    private static float WidthOf(string text) => new TextLayout(text, new TextStyle()).Width;

    /// <summary>
    /// Line bounds count in layout.Text, where the color marks are already gone, and not in the
    /// source.
    /// </summary>
    private static string LinesOf(TextLayout layout) =>
        string.Join('|', layout.Lines.Select(line => layout.Text[line.Start..line.End]));

    /// <summary>
    /// Each row holds the text, a sample as wide as the limit, and the lines expected. In the
    /// fourth, the long word has no place to break, so it starts on a line of its own and is cut by
    /// width: unbel, ievab, le.
    /// </summary>
    [Theory]
    [InlineData("the old bridge", "the old", "the old|bridge")]
    [InlineData("the old   bridge", "the old", "the old|bridge")] // spaces hang over the edge
    [InlineData("one\n\n two", "one two", "one|| two")]
    [InlineData("an unbelievable word", "unbel", "an|unbel|ievab|le|word")]
    [InlineData("a half-elf", "a half-e", "a half-|elf")]
    [InlineData("hits 9-13 times", "hits 9-1", "hits|9-13|times")]
    [InlineData("Oh, bonjour !", "Oh, bonjour", "Oh,|bonjour !")]
    [InlineData("攻\u00a0+1 力\u00a0+1", "攻 +1 力", "攻\u00a0+1|力\u00a0+1")] // what belongs together
    [InlineData("слово — другое", "слово —", "слово —|другое")]
    [InlineData("caf\u0065\u0301s", "cafe", "caf\u0065\u0301|s")] // an accent stays on its letter
    [InlineData("我知道，另一条路。", "我知道", "我知|道，另|一条|路。")]
    [InlineData("他说“好的”吧", "他说“", "他说|“好|的”吧")]
    [InlineData("获得Gold吗", "获得Go", "获得|Gold吗")]
    [InlineData("ちょっと待って", "ちょっ", "ちょっ|と待っ|て")]
    [InlineData("背叛一位神，伤了一颗心。背叛两位，就没有神肯见你了。", "背叛一位神，伤了一颗心。背叛两位，就没", "背叛一位神，伤了一颗心。背叛两位，|就没有神肯见你了。")]
    [InlineData("今天发生好事和坏事。", "今天发生好事和坏", "今天发生好事|和坏事。")] // no letter stays alone
    [InlineData("毎ターン、君の受けるダメージが増える。", "毎ターン、君の受けるダメ", "毎ターン、君の受ける|ダメージが増える。")]
    [InlineData("你刚才打中的怪物没有死。", "你刚才打中的怪", "你刚才打中的|怪物没有死。")]
    [InlineData("ここで待つ。この階だけは並べ直される。", "ここで待つ。この階だけは", "ここで待つ。この階だけは|並べ直される。")]
    [InlineData("まだいるのか！　早く行け。", "まだいるのか！", "まだいるのか！|早く行け。")]
    public void Wraps_where_the_language_allows(string text, string asWideAs, string lines)
    {
        // The limit is often exactly the width of an expected line, so a line that just fits must
        // not be broken.
        var layout = new TextLayout(text, new TextStyle { Fit = TextFit.Grow, Width = WidthOf(asWideAs) });
        Assert.Equal(lines, LinesOf(layout));
        // Empty lines count too: the text with two line ends in a row is three lines high.
        Assert.Equal(layout.Lines.Count * layout.LineHeight, layout.Height, 0.001f);
    }

    /// <summary>
    /// Each row holds the source, a sample as wide as the limit, what fits, and what fits with
    /// dots. Dots need room of their own: twelve letters fit in the first row, but only ten beside
    /// the dots. Marks take no width and stay in the result.
    /// </summary>
    [Theory]
    [InlineData("abcdefghijklmnop", "abcdefghijkl", "abcdefghijkl", "abcdefghij..")]
    [InlineData("[ffb30e]abcdef[-]ghijkl", "abcdefgh", "[ffb30e]abcdef[-]gh", "[ffb30e]abcdef..")]
    [InlineData("old bridge", "old br", "old br", "old ..")]
    [InlineData("one\ntwo", "one two", "one", "o..")]
    [InlineData("abcdef", "a", "a", "..")]
    [InlineData("[7ab4ff]abc[-]", "abc", "[7ab4ff]abc[-]", "[7ab4ff]abc[-]")]
    [InlineData("abc \n", "abc", "abc \n", "abc \n")] // nothing to be seen is missing
    public void Tells_what_fits_into_one_line(string source, string asWideAs, string fitting, string withDots)
    {
        var layout = new TextLayout(source, new TextStyle { Fit = TextFit.Clamp, Width = WidthOf(asWideAs), MaxLines = 1 });
        // The text counts as cut just when the fitting part differs from the source, so a space
        // and a line end hanging over are no cut.
        Assert.Equal((fitting, withDots, fitting != source), (layout.FittingText, layout.FittingTextWithDots, layout.IsCut));
        // With room for a single letter only the dots remain, and they may be wider than the
        // limit.
        Assert.InRange(layout.Width, 0, MathF.Max(WidthOf(asWideAs), WidthOf("…")) + 0.1f);
    }

    /// <summary>
    /// A mark is six hex digits in brackets, or [-] to return to the color before. Five digits, a g
    /// among them or a lone bracket stay as text, while a [-] with nothing to close vanishes.
    /// </summary>
    [Theory]
    [InlineData("[ffb30e]a[FF0000]b[-]c[-]d", "abcd")]
    [InlineData("[1/2] [sic] [ffb30] [ffb30g] [", "[1/2] [sic] [ffb30] [ffb30g] [")]
    [InlineData("[-]a[", "a[")]
    public void Only_color_marks_vanish(string source, string text)
    {
        Assert.Equal(text, new TextLayout(source, new TextStyle()).Text);
        Assert.Equal(source, new TextLayout(source, new TextStyle { HasMarks = false }).Text);
    }

    [Fact]
    public void Shrinks_before_it_breaks_a_word_or_cuts()
    {
        // At size 20 the longest word is wider than 60, so the size has to fall until it fits
        // whole; the short text below keeps its 20.
        var style = new TextStyle { Size = 20, Fit = TextFit.Shrink, Width = 60, Height = 40 };
        var layout = new TextLayout("Unbelievable staff of embers", style);
        Assert.Equal("Unbelievable|staff of|embers", LinesOf(layout));
        Assert.InRange(layout.Size, 9, 13);
        Assert.False(layout.IsCut);
        Assert.Equal(20, new TextLayout("Staff", style).Size);
    }

    [Fact]
    public void Finds_the_character_under_a_point()
    {
        var layout = new TextLayout("one two\nthree\n", new TextStyle { Align = TextAlign.Center, Tracking = 2 });
        // Goes up to and including the length, so the place behind the last line end is tried as
        // well. The small step moves the point from the edge into the character.
        for (int i = 0; i <= layout.Text.Length; i++) Assert.Equal(i, layout.IndexAt(layout.PlaceOf(i) + new Vector2(0.1f, 1)));
        Assert.Equal(0, layout.IndexAt(new Vector2(-50, -50)));
    }

    [Fact]
    public void Typed_text_stands_where_it_will_stay()
    {
        var layout = new TextLayout("The [ffb30e]old[-] bridge", new TextStyle { Align = TextAlign.Center, Fit = TextFit.Grow, Width = 50 });
        using var whole = Paint(layout, int.MaxValue);
        // Marks are not counted, so five characters are "The o", and the typing stops inside the
        // colored word.
        using var typed = Paint(layout, 5);
        // Times two because Paint draws at double scale.
        int next = (int)(layout.PlaceOf(5).X * 2);
        for (int y = 0; y < whole.Height; y++)
        {
            for (int x = 0; x < whole.Width; x++)
            {
                // Left of the next character the first line must equal the finished one, and right
                // of it all must be black. A narrow strip around the border is left out, as
                // smoothed edges of both letters can meet there. Below the first line, the left
                // part is not compared.
                bool isTyped = y < layout.LineHeight * 2 && x < next - 1;
                if (isTyped || x > next + 1) Assert.Equal(isTyped ? whole.GetPixel(x, y) : SKColors.Black, typed.GetPixel(x, y));
            }
        }
        Assert.Contains(typed.Pixels, static pixel => pixel.Red > 200 && pixel.Blue < 30); // the o of old has its colour
    }

    /// <summary>
    /// The caller disposes the picture. Its 110 by 60 pixels are 55 by 30 units, enough for the
    /// width of 50 used above.
    /// </summary>
    private static SKBitmap Paint(TextLayout layout, int shownCount)
    {
        var picture = new SKBitmap(new SKImageInfo(110, 60, SKColorType.Rgba8888, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Black);
        canvas.Scale(2);
        layout.Draw(canvas, 0, 0, shownCount: shownCount);
        return picture;
    }
}
