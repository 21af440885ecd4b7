namespace Gorvath.Benchmark;

/// <summary>One decision of the player.</summary>
internal interface IHabit
{
    /// <summary>True when he has done something about it; then he looks at everything anew.</summary>
    bool Act();
}
