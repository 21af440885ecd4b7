using Gorvath.Engine;

namespace Gorvath;

/// <summary>One of the attributes that a point can go to.</summary>
public sealed class ActorAttrManager : Component, IJoyStickButton
{
    public AttrType attrType;
    public required PointModifyInit root;

    /// <summary>Shown while it is chosen.</summary>
    public required Sprite selectSprite;
    public required Label valueLabel;

    public void OnClick() => root.Select = this;

    public void JoyStickSelect() => root.Select = this;

    public void JoyStickUnSelect() { }

    public bool JoyStickIsActive() => Owner.IsActive;

    public void JoyStickClick() { }

    public bool IsChosen => root.Select == this;
}
