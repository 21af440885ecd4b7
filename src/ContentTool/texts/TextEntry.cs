namespace Gorvath.ContentTool;

/// <summary>A key with its languages side by side.</summary>
internal sealed record TextEntry(string Key, Place Place, Dictionary<string, string> Languages);
