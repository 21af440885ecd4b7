namespace Gorvath;

/// <summary>No weapon hurts it.</summary>
public sealed class PhysicalImmuneAffix() : StateAffix(ActorBuffState.ePhysicalImmune);
