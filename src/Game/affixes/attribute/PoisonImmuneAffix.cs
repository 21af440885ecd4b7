namespace Gorvath;

/// <summary>Poison does nothing to the carrier.</summary>
public sealed class PoisonImmuneAffix() : StateAffix(ActorBuffState.ePoisonImmune);
