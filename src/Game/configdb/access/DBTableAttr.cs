namespace Gorvath;

/// <summary>Names the table of a row class. It does not count for derived classes.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class DBTableAttr(string name) : Attribute
{
    public string tableName => name;
}
