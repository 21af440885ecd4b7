using Gorvath.Engine;

namespace Gorvath.ContentTool;

/// <summary>
/// The folder of finished files. Each is put in place whole, and only when it has changed: who reads it meanwhile sees the
/// old or the new one, and what is copied further is copied only when needed.
/// </summary>
internal sealed class OutputFolder(string folder)
{
    private readonly HashSet<string> written = [];

    public void Write(string name, string text) => Write(name, System.Text.Encoding.UTF8.GetBytes(text));

    public void Write(string name, byte[] content)
    {
        string file = Path.Combine(folder, name);
        written.Add(file);
        if (File.Exists(file) && File.ReadAllBytes(file).AsSpan().SequenceEqual(content)) return;
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        string fresh = $"{folder}.{Environment.ProcessId}"; // beside the folder, where nobody collects files
        File.WriteAllBytes(fresh, content);
        File.Move(fresh, file, overwrite: true);
    }

    /// <summary>Names all that was written. Files of earlier builds that this one did not write would ship for ever.</summary>
    public void Finish()
    {
        Write(ShippedFiles.ListName, ShippedFiles.List(folder, written.Select(file => Path.GetRelativePath(folder, file))));
        foreach (string file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Where(file => !written.Contains(file))) File.Delete(file);
    }
}
