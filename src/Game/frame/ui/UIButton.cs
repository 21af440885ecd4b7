using Gorvath.Engine;

namespace Gorvath;

/// <summary>The button of all screens: it sinks while it is pressed, shakes when it refuses, and the gamepad can choose it.</summary>
public sealed class UIButton : Button, IPointerTarget, IJoyStickButton
{
    private bool isSunk;

    /// <summary>What a click sounds like: a choice among several, unless it says yes or no.</summary>
    public Action<AudioManager> Sound { get; set; } = static audio => audio.PlayButtonChoose();

    public void JoyStickSelect() => ShowHovered(true);

    /// <summary>The mouse that takes over may rest on it.</summary>
    public void JoyStickUnSelect() => ShowHovered(Pointer.Hovered == Owner);

    public bool JoyStickIsActive() => Owner.IsActive;

    public void JoyStickClick() => Pointer.Click(Owner);

    void IPointerTarget.OnPointerClick(int button)
    {
        if (button == Input.LeftButton && IsUsable && AudioManager.GetInstance() is { } audio) Sound(audio);
        OnPointerClick(button);
    }

    protected override void OnCreated() => Refused ??= () => UI.Refuse(Owner);

    protected override void Show()
    {
        base.Show();
        bool shouldSink = State == ButtonState.Pressed;
        if (shouldSink == isSunk) return;
        isSunk = shouldSink;
        Owner.Position += new System.Numerics.Vector2(0, isSunk ? -1 : 1);
    }
}
