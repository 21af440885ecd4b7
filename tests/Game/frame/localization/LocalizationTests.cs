/*
 * Checks how a key finds its text in the current language, and how a widget saves and restores a
 * look for each language. The constructor writes two small language files, points the resources at
 * their folder and only then starts the game, so that these texts are the ones it reads. The
 * folder is set in a static field and is therefore taken back in Dispose, or it would reach into
 * other tests.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class LocalizationTests : WholeGameTest
{
    private readonly string texts = Path.Combine(Storage.Folder, "shipped");

    public LocalizationTests()
    {
        // Nearly every line is a case of its own: a remark with an equals sign, a blank line, a
        // leading tab, an escaped line break, a second equals sign, an empty key, an empty value,
        // a Mobile form and a key given twice.
        Write("en", "// a remark = not a text\n\n\tgreeting = Hello\\nyou\nrate = 1 = all\n=nothing\nnothing=\n" +
            "small = large\nsmall Mobile = tiny\nlate = early\nlate = late");
        Write("chs", "greeting = 你好");
        Resources.FirstFolder = texts;
        GameStart.Begin();
    }

    /// <summary>
    /// Only the first equals sign divides, so rate keeps 1 = all. An empty value gives the key back
    /// just as an unknown key does, the Mobile form wins over the plain one, and of two equal keys
    /// the later counts.
    /// </summary>
    [Theory]
    [InlineData("greeting", "Hello\nyou")]
    [InlineData("rate", "1 = all")]
    [InlineData("nothing", "nothing")]
    [InlineData("small", "tiny")]
    [InlineData("late", "late")]
    [InlineData("unknown", "unknown")]
    public void A_key_has_its_text(string key, string text)
    {
        Localization.language = "en";
        Assert.Equal(text, Localization.Get(key));
    }

    [Fact]
    public void Labels_follow_the_language()
    {
        Localization.language = "en";
        var label = new SceneObject("sign").AddText("greeting", TextKind.Body);
        var missing = new SceneObject("sign").AddText("rate", TextKind.Body);
        Localization.language = "chs";
        Assert.Equal(("你好", ""), (label.Text, missing.Text)); // a text that one language lacks is empty there
        // There is no file for fr, so the key itself comes back. The label must still find its
        // text afterwards, which works only if it remembers the key and not what it last showed.
        Localization.language = "fr";
        Assert.Equal("greeting", Localization.Get("greeting"));
        Localization.language = "en";
        Assert.Equal("Hello\nyou", label.Text);
    }

    /// <summary>
    /// Only English and Chinese looks are saved below; German has to fall back on the first,
    /// Japanese and eChsHexie on the second.
    /// </summary>
    [Theory]
    [InlineData(LanguageType.eGer, "en")]
    [InlineData(LanguageType.eJap, "chs")]
    [InlineData(LanguageType.eChsHexie, "chs")]
    [InlineData(LanguageType.eChs, "chs")]
    public void A_widget_takes_the_look_of_its_language_or_the_next_of_kin(LanguageType language, string look)
    {
        var label = new SceneObject("sign").AddText("?", TextKind.Body);
        foreach (var (type, size, text) in (ReadOnlySpan<(LanguageType, float, string)>)[(LanguageType.eEn, 10, "en"), (LanguageType.eChs, 14, "chs")])
        {
            (label.Text, label.Style) = (text, label.Style with { Size = size });
            UILocalization.DoSave(label.Owner, type);
        }
        // The label was left with the Chinese look, so the English case shows that text and size
        // are both brought back.
        UILocalization.DoRestore(label.Owner, language);
        Assert.Equal((look, look == "en" ? 10 : 14), (label.Text, label.Style.Size));
    }

    public override void Dispose()
    {
        Resources.FirstFolder = null;
        base.Dispose();
    }

    private void Write(string id, string text)
    {
        // Folder and file name must match what the game looks up, and id is the code that is set
        // as language.
        string folder = Directory.CreateDirectory(Path.Combine(texts, "Language", "UI_Localization")).FullName;
        File.WriteAllText(Path.Combine(folder, $"Localization_{id}.txt"), text);
    }
}
