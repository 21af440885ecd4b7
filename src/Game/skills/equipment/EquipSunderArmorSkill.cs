namespace Gorvath;

/// <summary>The wearer's blows count for more against armor.</summary>
public sealed class EquipSunderArmorSkill : ArmorSunderSkill;
