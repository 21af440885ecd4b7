using System.Xml.Serialization;

namespace Gorvath;

/// <summary>The content of "TcTemplete.xml".</summary>
public sealed class TcTemplete
{
    [XmlElement("Row")] public List<TcRowAttribute> rows = [];
}
