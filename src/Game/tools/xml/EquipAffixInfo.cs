namespace Gorvath;

/// <summary>Items that can't get enough affixes.</summary>
public sealed class EquipAffixInfo : XmlRows<EquipAffixObject>;
