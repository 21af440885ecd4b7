namespace Gorvath;

/// <summary>A totem that keeps the monsters in sight from healing.</summary>
public sealed class HpRestoreLockTotemAffix() : MarkTotemAffixBase(ActorBehaviorState.eHpCanNotBeRestored);
