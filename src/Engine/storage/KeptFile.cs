using System.Security.Cryptography;
using System.Text;

namespace Gorvath.Engine;

/// <summary>
/// A file that must not be lost: its last version stays beside it, and a sum of its content tells damage. Whatever moment the
/// program ends at, the newest or the last version is whole. What is there and was neither read nor set aside is never written over.
/// </summary>
/// <param name="isAlwaysSummed">No version of the program has written it without a sum.</param>
public sealed class KeptFile(string name, bool isAlwaysSummed = false)
{
    /// <summary>A backup or a virus scanner holds a file for a moment.</summary>
    private const int Tries = 20, Pause = 50; // milliseconds

    /// <summary>In bytes, from one version to the next.</summary>
    private const int MostGrowth = 8192;

    private const char SumMark = '+';
    private const int SumLength = 17;

    /// <summary>Before the sum had a mark, some files began with another one, in capitals. It is not checked any more.</summary>
    private const int OldSumLength = 16;

    private readonly string[] versions = [name, name + ".old"];
    private bool isSettled;

    /// <summary>Names of the files that were set aside since the start.</summary>
    public static List<string> SetAside { get; } = [];

    public bool Exists => versions.Any(Storage.Exists);

    /// <summary>
    /// The newest version that is whole; a damaged one before it gets another name. Null when there is none: then all stay as they
    /// are until <see cref="PutAside"/>. A file that can't be opened is an error, as it may be whole.
    /// </summary>
    /// <param name="isWhole">Whether the text can be used.</param>
    public string? Read(Func<string, bool>? isWhole = null)
    {
        isSettled = false;
        foreach (string version in versions.Where(Storage.Exists))
        {
            if (Content(Open(version)) is not { } text || isWhole?.Invoke(text) == false) continue;
            foreach (string newer in versions.TakeWhile(one => one != version)) PutAside(newer);
            isSettled = true;
            return text;
        }
        isSettled = !Exists;
        return null;
    }

    /// <summary>No version can be used: they get other names, and the next write begins anew.</summary>
    public void PutAside()
    {
        foreach (string version in versions) PutAside(version);
        isSettled = true;
    }

    public void Write(string text)
    {
        if (!isSettled && Exists) throw new IOException($"{name} is there and was not read: it is not written over");
        byte[] content = Encoding.UTF8.GetBytes(text);
        Storage.WriteBytes(name, [.. Encoding.UTF8.GetBytes($"{SumMark}{ContentSum.Of(content)}\n"), .. content], lastName: versions[1]);
        isSettled = true;
    }

    /// <summary>Whether the next version could be written now, also one that has grown.</summary>
    public bool HasRoom()
    {
        if (!isSettled && Exists) return false;
        long last = Storage.Exists(name) ? new FileInfo(Storage.PathOf(name)).Length : 0;
        return Storage.HasRoom(RandomNumberGenerator.GetBytes((int)last + MostGrowth)); // what some disks can't press together
    }

    private static string Open(string version)
    {
        for (int left = Tries; ; left--)
        {
            try
            {
                return Storage.ReadText(version) ?? "";
            }
            catch (Exception e) when (left > 0 && e is IOException or UnauthorizedAccessException)
            {
                Thread.Sleep(Pause);
            }
        }
    }

    /// <summary>Null when the sum is wrong.</summary>
    private string? Content(string file)
    {
        int end = file.IndexOf('\n');
        if (end == OldSumLength && file.AsSpan(0, end).IndexOfAnyExcept("0123456789ABCDEF") < 0) return file[(end + 1)..];
        if (end != SumLength || file[0] != SumMark) return isAlwaysSummed ? null : file;
        string text = file[(end + 1)..];
        return file[1..end] == ContentSum.Of(Encoding.UTF8.GetBytes(text)) ? text : null;
    }

    private static void PutAside(string version)
    {
        if (!Storage.Exists(version)) return;
        string first = version.Replace(".old", "");
        int number = 1;
        while (Storage.Exists($"{first}.damaged{number}")) number++;
        Storage.Move(version, $"{first}.damaged{number}");
        SetAside.Add(first);
    }
}
