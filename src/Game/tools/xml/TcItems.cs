namespace Gorvath;

/// <summary>What the treasure classes hold.</summary>
public sealed class TcItems : XmlRows<ItemsRowAttribute>;
