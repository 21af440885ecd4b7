namespace Gorvath;

/// <summary>No weapon hurts the carrier.</summary>
public sealed class PhysicalImmuneAffix() : StateAffix(ActorBuffState.ePhysicalImmune);
