namespace Gorvath;

/// <summary>No magic hurts it.</summary>
public sealed class MagicalImmuneAffix() : StateAffix(ActorBuffState.eMagicalImmune);
