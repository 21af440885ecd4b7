using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>An object that was put under a cover.</summary>
public sealed record ElementInfo(SceneObject objInst, Vector2 matrixPos, MaskGrid maskGrid);
