using Gorvath.Engine;

namespace Gorvath;

/// <summary>A monster on the board.</summary>
public class Monster : Component;
