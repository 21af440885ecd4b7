using System.Xml.Serialization;

namespace Gorvath;

/// <summary>What a developer notes down of a hero.</summary>
public sealed class SerializeObject
{
    public int level;
    public int exp;
    public int attrPoints;
    [XmlArray("Equips"), XmlArrayItem("Equip")] public EquipAttribute?[]? equipList;
    [XmlArray("Items"), XmlArrayItem("Item")] public EquipAttribute?[]? itemList;
    public ActorAttribute? baseAttr;
}
