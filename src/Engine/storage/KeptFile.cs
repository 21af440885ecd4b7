namespace Gorvath.Engine;

/// <summary>
/// A file that must not be lost: its last version stays beside it, and whoever finds one damaged sets it aside, never
/// over it. Whatever moment the program ends at, the newest or the last version is whole.
/// </summary>
public sealed class KeptFile(string name)
{
    private readonly string last = name + ".old";

    /// <summary>Names of the files that were set aside since the start.</summary>
    public static List<string> SetAside { get; } = [];

    public bool Exists => Newest != null;

    private string? Newest => Storage.Exists(name) ? name : Storage.Exists(last) ? last : null;

    /// <summary>The newest version that is left; null when there is none.</summary>
    public string? Read() => Newest is { } newest ? Storage.ReadText(newest) : null;

    /// <summary>The version that was just read can't be used: it gets another name, and the next <see cref="Read"/> gives the one before.</summary>
    public void PutAside()
    {
        if (Newest is not { } newest) return;
        int number = 1;
        while (Storage.Exists($"{name}.damaged{number}")) number++;
        Storage.Move(newest, $"{name}.damaged{number}");
        SetAside.Add(name);
    }

    public void Write(string text)
    {
        Storage.WriteText(name + ".next", text);
        if (Storage.Exists(name)) Storage.Move(name, last);
        Storage.Move(name + ".next", name);
    }
}
