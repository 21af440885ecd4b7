namespace Gorvath;

/// <summary>What stands before the names of items.</summary>
public sealed class PrefixTemplete : XmlRows<AffixRowAttribute>;
