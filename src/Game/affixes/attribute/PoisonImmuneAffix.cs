namespace Gorvath;

/// <summary>Poison does nothing.</summary>
public sealed class PoisonImmuneAffix() : StateAffix(ActorBuffState.ePoisonImmune);
