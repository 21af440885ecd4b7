namespace Gorvath;

/// <summary>Falling stones.</summary>
public sealed class RockTrap : GridBase;
