namespace Gorvath;

/// <summary>A condition: column, operator, value as text.</summary>
public sealed record TripleItem(string key, string sign, string value);
