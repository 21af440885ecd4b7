using System.Xml.Serialization;

namespace Gorvath;

/// <summary>The content of "SuffixTemplete.xml".</summary>
public sealed class SuffixTemplete
{
    [XmlElement("Row")] public List<AffixRowAttribute> rows = [];
}
