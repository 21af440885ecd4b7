using System.Xml.Serialization;

namespace Gorvath;

/// <summary>The content of "TcItems.xml".</summary>
public sealed class TcItems
{
    [XmlElement("Row")] public List<ItemsRowAttribute> rows = [];
}
