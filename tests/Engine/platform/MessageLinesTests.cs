/*
 * Checks that MessageLines.Break wraps long messages to a narrow width without losing a sign, and
 * leaves a short one alone.
 */
using Gorvath.Engine;

namespace Gorvath.Tests.Engine;

public sealed class MessageLinesTests
{
    [Theory]
    [InlineData("A part of Gorvath is missing: libe_sqlite3.so. Unpack the whole game again, and leave its files together.")]
    [InlineData("Gorvath can't write to /home/somebody/with/a/long/name/and/many/folders/.local/share/Gorvath, "
        + "and that is where it keeps what you win.\n\nAllow it.")]
    [InlineData("Gorvath 缺少一个部件：libe_sqlite3.so。请重新解压整个游戏，不要把文件分开。请重新解压整个游戏，不要把文件分开。")]
    [InlineData("short")]
    public void A_message_fits_a_small_screen_and_loses_nothing(string text)
    {
        string broken = MessageLines.Break(text);
        // A line holds 56 columns, and signs from 0x2e80 on, such as the Chinese ones, take two.
        // The path in the second text is longer than that and has no space, so it must be broken
        // inside.
        Assert.All(broken.Split('\n'), static line => Assert.InRange(line.Sum(static sign => sign < 0x2e80 ? 1 : 2), 0, 56));
        // Spaces and line breaks are left out on both sides, because a break may take the place of
        // a space.
        Assert.Equal(Bare(text), Bare(broken));
        Assert.Equal(text == "short", broken == text);

        static string Bare(string one) => one.Replace("\n", "").Replace(" ", "");
    }
}
