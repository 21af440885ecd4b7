using System.Text;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Gives source files the mark of UTF-8 that some editors need.</summary>
public static class FileEncodeWork
{
    private static readonly UTF8Encoding Marked = new(encoderShouldEmitUTF8Identifier: true, throwOnInvalidBytes: true);

    public static void DoWork()
    {
        foreach (string path in GetFiles(Storage.Folder + "/Scripts", "*.cs"))
        {
            if (!CheckFileEncodeIsUtf8WithBom(path)) ChangeFileEncodeToUtf8WithBom(path);
        }
    }

    /// <summary>Of the folder, then of each folder in it.</summary>
    public static List<string> GetFiles(string directory, string pattern)
    {
        if (string.IsNullOrWhiteSpace(pattern) && !Directory.Exists(directory)) return [];
        return [.. Directory.GetFiles(directory, pattern), .. Directory.GetDirectories(directory).SelectMany(inner => GetFiles(inner, pattern))];
    }

    public static bool CheckFileEncodeIsUtf8WithBom(string path)
    {
        Span<byte> start = stackalloc byte[3];
        using (var file = File.OpenRead(path))
        {
            if (file.ReadAtLeast(start, start.Length, throwOnEndOfStream: false) == start.Length && start.SequenceEqual(Marked.Preamble)) return true;
        }
        Log.Info(path + "'s encode is not utf8-bom");
        return false;
    }

    /// <summary>A file without any mark has to be UTF-8: others are an error and stay as they are.</summary>
    public static void ChangeFileEncodeToUtf8WithBom(string path)
    {
        File.WriteAllText(path, File.ReadAllText(path, Marked), Marked);
        Log.Info("ChangeFileEncodeToUtf8WithBom complete => " + path);
    }
}
