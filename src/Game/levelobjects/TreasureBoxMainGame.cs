using Gorvath.Engine;

namespace Gorvath;

/// <summary>A chest on the board.</summary>
public class TreasureBoxMainGame : Component;
