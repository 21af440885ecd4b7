using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A text that rises from an actor.</summary>
public sealed record InfoShowObject(Vector2 pos, string content, Color color, bool IsCritical);
