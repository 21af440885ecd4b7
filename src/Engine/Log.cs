namespace Gorvath.Engine;

/// <summary>The debug log. Errors go where a person sees them, notes only with GORVATH_LOG=1.</summary>
public static class Log
{
    private static readonly bool ShowsAll = Environment.GetEnvironmentVariable("GORVATH_LOG") == "1";

    /// <summary>Takes every line; the flag tells an error. Tests collect lines here.</summary>
    public static Action<string, bool> Sink { get; set; } = static (line, isError) =>
    {
        if (isError || ShowsAll) Console.Error.WriteLine(line);
    };

    public static void Info(string line) => Sink(line, false);

    public static void Error(string line) => Sink(line, true);

    public static void Error(string what, Exception e) => Error($"{what}: {e}");
}
