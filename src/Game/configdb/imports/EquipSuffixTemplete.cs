using System.Xml.Serialization;

namespace Gorvath;

/// <summary>The content of "EquipSuffix.xml".</summary>
public sealed class EquipSuffixTemplete
{
    [XmlElement("Row")] public List<RowAttribute> rows = [];
}
