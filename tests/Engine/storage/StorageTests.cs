/*
 * Checks the classes that keep state on disk: preferences, text files, the lock and call between
 * two running programs, and the list of shipped files. The tests work with real files in
 * Storage.Folder and break something on purpose, such as a locked file or a shortened list, then
 * look at what is left. They expect that folder to hold nothing from another test, since one of
 * them compares its whole content.
 */
using Gorvath.Engine;

namespace Gorvath.Tests.Engine;

public sealed class StorageTests : GameTest
{
    [Fact]
    public void Preferences_come_back_as_they_were()
    {
        Preferences.SetInt("MaxPastLevel", -7);
        Preferences.SetFloat("MusicVolume", 0.1f);
        // The equals sign, line ends, backslashes and letters beyond ASCII would each tear a plain
        // key=value line apart if they were not escaped.
        Preferences.SetString("odd = key\n", "a=b\\n\r\n第 ✓\\");
        World.Frame(); // saves
        // Without this the values could come from memory, and the file would never be read.
        Preferences.Forget();
        Assert.Equal(-7, Preferences.GetInt("MaxPastLevel"));
        Assert.Equal(0.1f, Preferences.GetFloat("MusicVolume"));
        Assert.Equal("a=b\\n\r\n第 ✓\\", Preferences.GetString("odd = key\n"));
        Preferences.Delete("MaxPastLevel");
        Assert.False(Preferences.Has("MaxPastLevel"));
        Assert.Equal(3, Preferences.GetInt("MaxPastLevel", 3));
    }

    [Fact]
    public void An_interrupted_write_leaves_the_old_file()
    {
        Storage.WriteText("save", "old");
        // Holding save.new open without sharing makes the write fail before it can touch save
        // itself.
        using (new FileStream(Storage.PathOf("save.new"), FileMode.Create, FileAccess.Write, FileShare.None))
        {
            Assert.Throws<IOException>(() => Storage.WriteText("save", "half"));
        }
        Assert.Equal("old", Storage.ReadText("save"));
        // The save.new left by the stream above must not stop a later write.
        Storage.WriteText("save", "new");
        Assert.Equal("new", Storage.ReadText("save"));
    }

    /// <summary>On a full disk half a file would take the room of the next save.</summary>
    [Fact]
    public void A_failed_write_leaves_nothing_behind()
    {
        // A folder that is not empty can't be replaced by a file of the same name, so the write
        // has to fail and clear up after itself.
        Directory.CreateDirectory(Storage.PathOf("save/something")); // in the way
        Assert.ThrowsAny<Exception>(() => Storage.WriteText("save", "new"));
        Assert.Equal([Storage.PathOf("save")], Directory.GetFileSystemEntries(Storage.Folder));
    }

    [Fact]
    public void A_second_program_calls_the_first_and_leaves()
    {
        using var first = OneProgram.TryStart();
        Assert.NotNull(first);
        Assert.Null(OneProgram.TryStart());
        bool isCalled = false;
        App.Raised += () => isCalled = true;
        OneProgram.Answer(isInFront: false);
        Assert.True(isCalled);
        Assert.NotEmpty(Directory.GetFiles(Storage.Folder, "*.call")); // the second one must not leave before the player sees the first
        OneProgram.Answer(isInFront: true);
        // Null with isAnswered set means that the first one took the call, so the second may
        // leave.
        Assert.Null(OneProgram.Wait(out bool isAnswered));
        Assert.True(isAnswered);
    }

    [Fact]
    public void Who_starts_it_while_it_still_ends_gets_a_new_one()
    {
        var first = OneProgram.TryStart();
        Assert.Null(OneProgram.TryStart());
        // Disposed in the middle of the test, since Wait hands out a new instance only once the
        // first has let go.
        first!.Dispose(); // and nobody has answered
        using var second = OneProgram.Wait(out _);
        Assert.NotNull(second);
    }

    [Fact]
    public void A_half_unpacked_game_is_found()
    {
        Assert.Null(ShippedFiles.FindDamaged(Path.Combine(AppContext.BaseDirectory, "data")));

        string texts = Storage.PathOf("texts/en.txt"), list = Storage.PathOf(ShippedFiles.ListName);
        Directory.CreateDirectory(Storage.PathOf("texts"));
        File.WriteAllText(texts, "Start");
        File.WriteAllText(Storage.PathOf("rows"), "1 2 3");
        // Written after both files, because it describes them as they are now.
        Storage.WriteText(ShippedFiles.ListName, ShippedFiles.List(Storage.Folder, ["texts/en.txt", "rows"]));
        Assert.Null(ShippedFiles.FindDamaged(Storage.Folder));
        File.WriteAllText(texts, "Sta");
        Assert.Equal(texts, ShippedFiles.FindDamaged(Storage.Folder));
        Directory.Delete(Storage.PathOf("texts"), recursive: true);
        Assert.Equal(texts, ShippedFiles.FindDamaged(Storage.Folder));
        // texts/en.txt is still missing here, yet the shortened list is named: a broken list comes
        // before what it lists.
        File.WriteAllLines(list, File.ReadAllLines(list)[..2]);
        Assert.Equal(list, ShippedFiles.FindDamaged(Storage.Folder));
        File.Delete(list);
        Assert.Equal(list, ShippedFiles.FindDamaged(Storage.Folder));
    }
}
