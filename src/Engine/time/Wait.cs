namespace Gorvath.Engine;

/// <summary>What a timed task yields: how long it rests before its next step.</summary>
public readonly struct Wait
{
    private readonly double until;
    private readonly bool isReal;
    private readonly Func<bool>? condition;
    private readonly TimedTask? task;

    private Wait(double until, bool isReal, Func<bool>? condition, TimedTask? task)
    {
        this.until = until;
        this.isReal = isReal;
        this.condition = condition;
        this.task = task;
    }

    /// <summary>Goes on in the next frame.</summary>
    public static Wait Frame => default;

    /// <summary>Seconds of game time; 0 goes on in the next frame.</summary>
    public static Wait Seconds(float seconds) => new(Clock.Time + seconds, false, null, null);

    /// <summary>Seconds that no time scale stretches.</summary>
    public static Wait RealSeconds(float seconds) => new(Clock.RealTime + seconds, true, null, null);

    /// <summary>Goes on in the first later frame in which the condition holds.</summary>
    public static Wait Until(Func<bool> condition) => new(0, false, condition, null);

    /// <summary>Goes on when that task has ended, however it ended.</summary>
    public static Wait For(TimedTask task) => new(0, false, null, task);

    /// <summary>Half a millisecond forgives what sums of steps lose in rounding.</summary>
    internal bool IsOver =>
        (isReal ? Clock.RealTime : Clock.Time) + 0.0005 >= until && (condition is null || condition()) && task is not { IsRunning: true };
}
