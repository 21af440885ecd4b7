namespace Gorvath;

/// <summary>The first fatal blow leaves 1 hit point.</summary>
public sealed class DeathLineAffix() : StateAffix(ActorBuffState.eUndeadOnce);
