namespace Gorvath.Benchmark;

/// <summary>The run can't go on.</summary>
internal sealed class StuckException(string what) : Exception(what);
