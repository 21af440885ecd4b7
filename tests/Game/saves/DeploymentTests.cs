/*
 * Checks what happens to the saved database when the shipped one is put in its place. A good one
 * must replace the old file together with its journal, while a damaged one must leave the old
 * bytes as they were and report an error. In both cases no file beginning with "ff" may stay in
 * the storage folder.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class DeploymentTests : SavedGameTest
{
    [Fact]
    public void A_new_database_takes_the_place_of_the_old_and_of_its_unfinished_writes()
    {
        Start();
        // A journal left beside a new database would belong to other contents, so it has to go
        // with the old one.
        Storage.WriteText("qvx.data-journal", "half a write");
        Storage.WriteText("qvx.data", "a database of last year");
        Restart();
        Assert.True(AsyncLoader.isLoaded);
        Assert.False(Storage.Exists("qvx.data-journal"));
        Assert.Empty(Directory.GetFiles(Storage.Folder, "ff*"));
    }

    [Theory]
    [InlineData("short")]
    [InlineData("long enough to be unscrambled into something")]
    public void A_damaged_one_changes_nothing(string shipped)
    {
        Start();
        byte[] old = File.ReadAllBytes(PlatformWork.writePath);
        string place = Directory.CreateTempSubdirectory("gorvath").FullName;
        // Three bytes test a file that is too short; the other goes through EncryptData, so it can
        // be decrypted but holds no database.
        File.WriteAllBytes(Path.Combine(place, "ff"), shipped == "short" ? [1, 2, 3] : CommonUtils.EncryptData(System.Text.Encoding.UTF8.GetBytes(shipped)));
        Resources.FirstFolder = place;
        PlatformWork.CreateFile();
        Resources.FirstFolder = null;
        Directory.Delete(place, recursive: true);
        Assert.Equal(old, File.ReadAllBytes(PlatformWork.writePath));
        Assert.Empty(Directory.GetFiles(Storage.Folder, "ff*"));
        Assert.NotEmpty(Errors);
        // These errors were asked for, so they are removed once they have been seen.
        Errors.Clear();
    }
}
