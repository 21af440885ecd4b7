namespace Gorvath;

/// <summary>The texts of a state, as the hero's sheet shows them.</summary>
public abstract class BuffDebuffIconBase
{
    public int leftCount;

    public virtual string? GetSpriteName() => "";

    public virtual string? GetName() => "";

    public virtual string? GetDetail() => "";
}
