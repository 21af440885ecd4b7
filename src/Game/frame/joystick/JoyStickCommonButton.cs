using Gorvath.Engine;

namespace Gorvath;

/// <summary>A button of any kind that shows a mark while the gamepad has chosen it.</summary>
public sealed class JoyStickCommonButton : Component, IJoyStickButton
{
    public Sprite? selectedSprite;

    public void JoyStickSelect() => selectedSprite?.Owner.SetActive(true);

    public void JoyStickUnSelect() => selectedSprite?.Owner.SetActive(false);

    public bool JoyStickIsActive() => Owner.IsActive;

    public void JoyStickClick() => Pointer.Click(Owner);

    protected override void OnCreated() => JoyStickUnSelect();
}
