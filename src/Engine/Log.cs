namespace Gorvath.Engine;

/// <summary>The debug log. Errors go where a person sees them, notes only when a sink is set.</summary>
public static class Log
{
    /// <summary>Takes every line; the flag tells an error. Tests collect lines here.</summary>
    public static Action<string, bool> Sink { get; set; } = static (line, isError) =>
    {
        if (isError) Console.Error.WriteLine(line);
    };

    public static void Info(string line) => Sink(line, false);

    public static void Error(string line) => Sink(line, true);

    public static void Error(string what, Exception e) => Error($"{what}: {e}");
}
