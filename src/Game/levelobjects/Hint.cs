namespace Gorvath;

/// <summary>A scroll with advice.</summary>
public sealed class Hint : GridBase;
