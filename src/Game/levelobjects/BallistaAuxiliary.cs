using Gorvath.Engine;

namespace Gorvath;

/// <summary>A ballista on the board.</summary>
public class BallistaAuxiliary : Component;
