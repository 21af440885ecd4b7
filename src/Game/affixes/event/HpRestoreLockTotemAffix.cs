namespace Gorvath;

/// <summary>They don't heal.</summary>
public sealed class HpRestoreLockTotemAffix() : MarkTotemAffixBase(ActorBehaviorState.eHpCanNotBeRestored);
