/*
 * Walks the screens in one size and one language per case and gathers what can't be read. The walk
 * comes from the base class; Show, overridden here, puts the proofreader's findings and those of
 * Foreign into faults, under a name made of room and screen. Can_be_read asserts when the whole
 * walk is over, so one failure lists all that was gathered. The field room must be set before
 * Walk, since Show reads it.
 */
using System.Text.RegularExpressions;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Every text on every screen can be read.</summary>
public sealed partial class TextsOnScreenTests : Gallery
{
    private readonly SortedDictionary<string, string> faults = new(StringComparer.Ordinal);

    private string room = "";

    public static TheoryData<string, string, LanguageType> Walked
    {
        get
        {
            var all = new TheoryData<string, string, LanguageType>();
            // When IsChosen is true, Chosen takes the place of Mixed as a whole; the two are not
            // joined.
            foreach (var (room, size, language) in IsChosen ? Chosen : Mixed) all.Add(room, size, language);
            return all;
        }
    }

    [Theory, MemberData(nameof(Walked))]
    public void Can_be_read(string room, string size, LanguageType language)
    {
        this.room = room;
        Walk(room, size, language, scale: 0.5f);
        Assert.True(faults.Count == 0, string.Join('\n', faults.Select(static fault => $"{fault.Value}: {fault.Key}")));
    }

    /// <summary>A fault is told once, with the first screen that shows it.</summary>
    protected override void Show(string name, bool isOneOfMany = false)
    {
        var found = Proofreader.Read(static text => text.Owner.GetAbove<EquipTipColumn>() is { detailButton.Owner.IsShown: true });
        foreach (string fault in found.Concat(Foreign)) faults.TryAdd(fault, $"{room}-{name}");
    }

    /// <summary>Latin words among other letters. Credits and version are the same in all languages.</summary>
    private static IEnumerable<string> Foreign => !HasOtherLetters ? [] :
        from label in World.Roots.SelectMany(static root => root.All<Label>())
        where label.IsOn && LatinWord().IsMatch(label.Letters.Text)
            && label.Owner.GetAbove<MainSceneAboutUs>() is null && label.Owner.GetAbove<MainScene>()?.versionLabel != label
        select $"\"{label.Letters.Text.ReplaceLineEndings(" ")}\" is in another language";

    private static bool HasOtherLetters =>
        MorvaneConfig.GetInstance().language is LanguageType.eChs or LanguageType.eChsHexie or LanguageType.eJap or LanguageType.eRus;

    /// <summary>
    /// Three small letters in a row make a word: "Hero" matches by its "ero", while "HP" and "Lv 5"
    /// pass.
    /// </summary>
    [GeneratedRegex("[a-z]{3,}")]
    private static partial Regex LatinWord();
}
