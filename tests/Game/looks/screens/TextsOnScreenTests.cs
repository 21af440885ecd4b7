using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Every text on every screen can be read.</summary>
public sealed class TextsOnScreenTests : Gallery
{
    private readonly SortedDictionary<string, string> faults = new(StringComparer.Ordinal);

    private string room = "";

    public static TheoryData<string, string, LanguageType> Walked
    {
        get
        {
            var all = new TheoryData<string, string, LanguageType>();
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
        foreach (string fault in Proofreader.Read(static text => text.Owner.GetAbove<EquipTipColumn>() is { detailButton.Owner.IsShown: true })) faults.TryAdd(fault, $"{room}-{name}");
    }
}
