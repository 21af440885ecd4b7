using System.Xml.Serialization;

namespace Gorvath;

/// <summary>A file of records, each an element "Row".</summary>
public abstract class XmlRows<T>
{
    [XmlElement("Row")] public List<T> rows = [];
}
