namespace Gorvath;

/// <summary>Which items can have which prefix.</summary>
public sealed class EquipPrefixTemplete : XmlRows<RowAttribute>;
