namespace Gorvath;

/// <summary>Marks a field that points back to who holds the object: a copy keeps the same reference.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class BackReferenceAttr : Attribute;
