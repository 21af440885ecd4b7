namespace Gorvath.Tests;

/// <summary>A test in a real window. Without a virtual display on this machine it is skipped.</summary>
public sealed class WindowFactAttribute : FactAttribute
{
    public WindowFactAttribute()
    {
        if (!VirtualDisplay.IsThere) Skip = "needs Xvfb and xdotool";
    }
}
