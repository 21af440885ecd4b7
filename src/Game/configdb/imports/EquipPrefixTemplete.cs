using System.Xml.Serialization;

namespace Gorvath;

/// <summary>The content of "EquipPrefix.xml".</summary>
public sealed class EquipPrefixTemplete
{
    [XmlElement("Row")] public List<RowAttribute> rows = [];
}
