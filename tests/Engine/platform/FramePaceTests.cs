using Gorvath.Engine;

namespace Gorvath.Tests.Engine;

public sealed class FramePaceTests
{
    /// <summary>An x is a frame with a change; the pattern goes on for two seconds.</summary>
    [Theory]
    [InlineData(".", 3)]
    [InlineData("x.", 2)]
    [InlineData("xx........", 1)]
    public void The_window_sleeps_as_long_as_nobody_sees_it(string frames, int expected)
    {
        var pace = new FramePace();
        for (int i = 0; i < 120; i++) pace.Note(frames[i % frames.Length] == 'x');
        Assert.Equal(expected, pace.Frames);
        pace.Wake();
        Assert.Equal(1, pace.Frames);
        for (int i = 0; i < 60; i++) pace.Note(false);
        Assert.Equal(3, pace.Frames);
    }
}
