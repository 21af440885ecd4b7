namespace Gorvath;

/// <summary>The treasure classes.</summary>
public sealed class TcTemplete : XmlRows<TcRowAttribute>;
