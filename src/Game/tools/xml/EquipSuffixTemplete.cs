namespace Gorvath;

/// <summary>Which items can have which suffix.</summary>
public sealed class EquipSuffixTemplete : XmlRows<RowAttribute>;
