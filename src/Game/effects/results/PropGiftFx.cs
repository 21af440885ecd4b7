namespace Gorvath;

/// <summary>Another prop stands in the place of the present.</summary>
public sealed class PropGiftFx : SpriteAniWorkBase
{
    public int propIndex;
    public PropAttribute? newPropAttr;

    protected override void ApplyResult()
    {
        if (newPropAttr != null) PropUIManager.AddPropAtIndex(newPropAttr, propIndex, 0);
        newPropAttr = null;
    }

    /// <summary>The floor may end before the present is open.</summary>
    protected override void OnDestroyed() => ApplyResult();
}
