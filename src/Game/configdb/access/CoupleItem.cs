namespace Gorvath;

/// <summary>A column with a value (or a type) as text.</summary>
public sealed record CoupleItem(string key, string value);
