namespace Gorvath.ContentTool;

/// <summary>A column as its file declares it.</summary>
internal sealed record Column(string Name, string Kind, string Default, Place Place)
{
    /// <summary>The table that it refers to, or null.</summary>
    public string? Target => Kind.StartsWith('@') ? Kind[1..] : null;

    /// <summary>One whose name begins with _ is there for the formulas of other tables only.</summary>
    public bool IsShipped => Name[0] != '_';

    public bool IsKey => Kind is "k" or "k?";

    public string SqlType => Kind == "f" ? "REAL" : Kind is "i" or "b" || Target != null ? "INTEGER" : "TEXT";
}
