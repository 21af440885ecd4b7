/*
 * Checks XmlWork in both its uses: turning an object into a text and back, and saving, probing,
 * renaming and loading files in the test's storage folder. Bad texts give null and a logged error,
 * while a missing file makes Save return false and Load throw.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class XmlWorkTests : GameTest
{
    [Fact]
    public void An_item_comes_back_from_its_text()
    {
        // The ampersand and the angle brackets in affixDetail need escaping, and the name has
        // letters beyond ASCII. The prefix also takes a nested list through the round trip.
        var item = new EquipAttribute { id = 7, name = "Rat & Söhne 鼠", slot = EquipSlot.eHead, maxDEF = 3 };
        item.extAttr.hitRate = 0.25f;
        item.prefixList.Add(new EquipPrefixAttribute { id = 4, affixDetail = "<{0}>", minVal = 1.5f });
        Assert.Equal(SaveText.Write(item), SaveText.Write(XmlWork.Convert2Obj<EquipAttribute>(XmlWork.Convert2String(item)!)));
    }

    [Theory]
    [InlineData("")]
    [InlineData("no text of an item")]
    [InlineData("PGE+")]
    public void Other_texts_are_nothing(string text)
    {
        Assert.Null(XmlWork.Convert2Obj<EquipAttribute>(text));
        Assert.Contains(Lines, static line => line.StartsWith("error => ", StringComparison.Ordinal));
    }

    [Fact]
    public void Files_are_written_only_where_one_was_made()
    {
        string file = Storage.PathOf("report.xml");
        Directory.CreateDirectory(Storage.Folder);
        // The folder exists by now, so the missing file alone makes this false: Save does not
        // create it.
        Assert.False(XmlWork.Save(file, new LevelInfo()));
        XmlWork.CreateFile(file);
        Assert.True(XmlWork.Save(file, new LevelInfo { levelIndex = 12 }));
        Assert.True(XmlWork.CanDeserialize<LevelInfo>(file));
        // The same file read as another type is refused with false, not with an exception.
        Assert.False(XmlWork.CanDeserialize<DataInfo>(file));
        XmlWork.RenameFile(Storage.Folder, "report.xml", "done.xml");
        Assert.Equal(12, XmlWork.Load<LevelInfo>(Storage.PathOf("done.xml")).levelIndex);
        Assert.Equal("Path Error", Assert.Throws<ArgumentException>(() => XmlWork.Load<LevelInfo>(file)).Message);
    }
}
