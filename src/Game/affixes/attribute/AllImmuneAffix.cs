namespace Gorvath;

/// <summary>Neither stuns nor curses nor poison take hold of the carrier.</summary>
public sealed class AllImmuneAffix() : StateAffix(ActorBuffState.eAllImmune);
