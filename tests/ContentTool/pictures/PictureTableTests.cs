/*
 * Checks what the picture table says about faulty lines, and that pictures can be defined in files
 * of rows. Each case writes small texts into a PictureFolder, builds, and looks at the faults.
 * xUnit makes a new instance for each case, so no files are left from the one before.
 */
namespace Gorvath.Tests;

public sealed class PictureTableTests : IDisposable
{
    private readonly PictureFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData("ghost bear-hed red", "a.txt(1)", "\"bear-hed\" (near: bear-head")]
    [InlineData("# one\n\nghost bear-head gren", "a.txt(3)", "\"gren\" (near: green")]
    [InlineData("ghost bear-head", "a.txt(1)", "needs a palette")]
    [InlineData("ghost bear-head red scael=2", "a.txt(1)", "\"scael\" is no option (near: scale")]
    [InlineData("ghost bear-head red scale=big", "a.txt(1)", "\"big\" is no value for \"scale\"")]
    [InlineData("ghost square red\nghost bear-head red", "a.txt(2)", "stands already at pictures/a.txt(1)")]
    [InlineData("ghost square red also=off\nghost_off square red", "a.txt(2)", "stands already at pictures/a.txt(1)")]
    [InlineData("ghost =goast", "a.txt(1)", "no picture is called \"goast\" (near: ghost")]
    [InlineData("ghost square red frame=slot", "a.txt(1)", "\"frame_slot\"")]
    [InlineData("ghost =spook\nspook =ghost", "a.txt(1)", "contains itself")]
    [InlineData("  square red", "a.txt(1)", "belongs to a picture above it")]
    public void A_fault_tells_its_place_and_what_was_meant(string text, string place, string message)
    {
        folder.Write("a.txt", text);
        // Only the first fault is compared; others may follow it.
        string fault = folder.Build()[0];
        Assert.Contains(place, fault);
        Assert.Contains(message, fault);
    }
    [Fact]
    public void Pictures_may_stand_below_the_rows_that_show_them()
    {
        // The fifth line defines ghost, which a.txt uses, and the sixth has the misspelt
        // silhouette. Since that must be the only fault, "host =ghost" has to find its picture in
        // the file of rows.
        folder.Write("ghosts.txt", "id i\n---\n1\n--- pictures\nghost square red\nspook squale red", "rows");
        folder.Write("a.txt", "host =ghost");
        Assert.StartsWith("rows/ghosts.txt(6): no silhouette is called \"squale\"", Assert.Single(folder.Build()));
    }
}
