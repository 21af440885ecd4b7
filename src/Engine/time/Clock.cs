namespace Gorvath.Engine;

/// <summary>
/// The one clock, moved by <see cref="World.Frame"/>. Game time can be scaled and stopped, real time can't.
/// Both are counted in steps, so a test that moves the clock by hand sees what a player sees.
/// </summary>
public static class Clock
{
    public const int StepsPerSecond = 60;
    public const float StepSeconds = 1f / StepsPerSecond;

    /// <summary>Seconds of game time since the start.</summary>
    public static double Time { get; private set; }

    /// <summary>Seconds of game time that this frame lasts.</summary>
    public static float Delta => StepSeconds * Scale;

    /// <summary>Seconds since the start, whatever the scale.</summary>
    public static double RealTime => Frame / (double)StepsPerSecond;

    public static long Frame { get; private set; }

    /// <summary>1 is the usual pace, 0 stops game time.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>The calendar, for dates in saves and logs. A test sets its own.</summary>
    public static Func<DateTime> Calendar { get; set; } = static () => DateTime.Now;

    internal static void Advance()
    {
        Frame++;
        Time += Delta;
    }

    internal static void Reset()
    {
        Frame = 0;
        Time = 0;
        Scale = 1;
    }
}
