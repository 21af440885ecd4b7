using System.Xml.Serialization;

namespace Gorvath;

/// <summary>Items that can't get enough affixes.</summary>
public sealed class EquipAffixInfo
{
    [XmlElement("Row")] public List<EquipAffixObject> rows = [];
}
