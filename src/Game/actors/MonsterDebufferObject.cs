using Gorvath.Engine;

namespace Gorvath;

/// <summary>How a debuff looks on an actor.</summary>
public sealed record MonsterDebufferObject(ActorDebuffState type, SceneObject obj);
