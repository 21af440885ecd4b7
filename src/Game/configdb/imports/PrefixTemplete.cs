using System.Xml.Serialization;

namespace Gorvath;

/// <summary>The content of "PrefixTemplete.xml".</summary>
public sealed class PrefixTemplete
{
    [XmlElement("Row")] public List<AffixRowAttribute> rows = [];
}
