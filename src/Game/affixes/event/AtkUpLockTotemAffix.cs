namespace Gorvath;

/// <summary>A totem that keeps the monsters in sight from getting stronger.</summary>
public sealed class AtkUpLockTotemAffix() : MarkTotemAffixBase(ActorBehaviorState.eAtkCanNotBeUp);
