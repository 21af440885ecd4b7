using System.Runtime.CompilerServices;

namespace Gorvath.Engine;

/// <summary>The debug log. Errors go where a person sees them, notes only with GORVATH_LOG=1.</summary>
public static class Log
{
    private static readonly bool ShowsAll = Environment.GetEnvironmentVariable("GORVATH_LOG") == "1";
    private static readonly Action<string, bool> Console = static (line, isError) =>
    {
        if (isError || ShowsAll) System.Console.Error.WriteLine(line);
    };

    /// <summary>Takes every line; the flag tells an error. Tests collect lines here.</summary>
    public static Action<string, bool> Sink { get; set; } = Console;

    /// <summary>Somebody reads notes.</summary>
    private static bool IsHeard => ShowsAll || Sink != Console;

    public static void Info(string line) => Sink(line, false);

    public static void Info(Note note)
    {
        if (IsHeard) Sink(note.ToString(), false);
    }

    public static void Error(string line) => Sink(line, true);

    public static void Error(string what, Exception e) => Error($"{what}: {e}");

    /// <summary>A line that is only put together when somebody reads it: a fight writes thousands.</summary>
    [InterpolatedStringHandler]
    public ref struct Note
    {
        private DefaultInterpolatedStringHandler text;

        public Note(int length, int values, out bool isHeard)
        {
            isHeard = IsHeard;
            text = isHeard ? new DefaultInterpolatedStringHandler(length, values) : default;
        }

        public void AppendLiteral(string part) => text.AppendLiteral(part);

        public void AppendFormatted<T>(T value, string? format = null) => text.AppendFormatted(value, format);

        public override string ToString() => text.ToStringAndClear();
    }
}
