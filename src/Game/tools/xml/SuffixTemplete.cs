namespace Gorvath;

/// <summary>What stands behind the names of items.</summary>
public sealed class SuffixTemplete : XmlRows<AffixRowAttribute>;
