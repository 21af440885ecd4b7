namespace Gorvath;

/// <summary>Names the column of a field. Fields without it are never read or written.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DBFieldAttr(string name) : Attribute
{
    public string fieldName => name;
}
