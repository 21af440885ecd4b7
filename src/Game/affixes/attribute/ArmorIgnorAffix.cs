namespace Gorvath;

/// <summary>Its blows bypass armor.</summary>
public sealed class ArmorIgnorAffix() : StateAffix(ActorBuffState.eArmorIgnorByWeapon);
