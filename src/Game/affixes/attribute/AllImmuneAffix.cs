namespace Gorvath;

/// <summary>Neither stuns nor curses nor poison take hold.</summary>
public sealed class AllImmuneAffix() : StateAffix(ActorBuffState.eAllImmune);
