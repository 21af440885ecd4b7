namespace Gorvath.ContentTool;

/// <summary>A line of a content file.</summary>
internal readonly record struct Place(string File, int Line);
