namespace Gorvath;

/// <summary>No magic hurts the carrier.</summary>
public sealed class MagicalImmuneAffix() : StateAffix(ActorBuffState.eMagicalImmune);
