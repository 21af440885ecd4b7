namespace Gorvath;

/// <summary>They don't get stronger.</summary>
public sealed class AtkUpLockTotemAffix() : MarkTotemAffixBase(ActorBehaviorState.eAtkCanNotBeUp);
