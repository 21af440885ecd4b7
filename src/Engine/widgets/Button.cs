namespace Gorvath.Engine;

/// <summary>
/// Shows a state on the object's sprite and passes the click on. Looks that are not named are the pictures
/// NAME_hover, NAME_pressed and NAME_off where they exist.
/// </summary>
public class Button : Component, IPointerTarget
{
    private bool isOver, isPressed, isUsable = true, isSelected;
    private string normalSprite = "";

    public string NormalSprite
    {
        get => normalSprite;
        set
        {
            normalSprite = value;
            Show();
        }
    }

    public string HoverSprite { get; set; } = "";
    public string PressedSprite { get; set; } = "";
    public string DisabledSprite { get; set; } = "";

    /// <summary>A left click or a tap.</summary>
    public Action? Clicked { get; set; }

    /// <summary>A left click while it is not usable.</summary>
    public Action? Refused { get; set; }

    /// <summary>While false it looks disabled and refuses clicks.</summary>
    public bool IsUsable
    {
        get => isUsable;
        set
        {
            isUsable = value;
            Show();
        }
    }

    /// <summary>Keeps the pressed look: the chosen one of several.</summary>
    public bool Select
    {
        get => isSelected;
        set
        {
            isSelected = value;
            Show();
        }
    }

    public ButtonState State => !isUsable ? ButtonState.Disabled : isPressed ? ButtonState.Pressed : isOver ? ButtonState.Hover : ButtonState.Normal;

    public void OnPointerHover(bool isOver)
    {
        this.isOver = isOver;
        Show();
    }

    public void OnPointerPress(bool isDown)
    {
        isPressed = isDown;
        Show();
    }

    public void OnPointerClick(int button)
    {
        if (button == Input.LeftButton) (isUsable ? Clicked : Refused)?.Invoke();
    }

    /// <summary>Looks hovered without a pointer: the pad's choice.</summary>
    public void ShowHovered(bool isHovered) => OnPointerHover(isHovered);

    protected override void OnStarted() => Show();

    protected override void OnDisabled()
    {
        (isOver, isPressed) = (false, false);
        Show();
    }

    protected override void OnEnabled() => Show();

    /// <summary>Brings the look in line with the state.</summary>
    protected virtual void Show()
    {
        if (Get<Sprite>() is not { } sprite) return;
        if (normalSprite == "") normalSprite = sprite.SpriteName;
        sprite.SpriteName = State switch
        {
            ButtonState.Disabled => Look(DisabledSprite, "_off"),
            _ when isSelected => Look(PressedSprite, "_pressed"),
            ButtonState.Pressed => Look(PressedSprite, "_pressed"),
            ButtonState.Hover => Look(HoverSprite, "_hover"),
            _ => normalSprite,
        };
    }

    private string Look(string named, string ending) =>
        named != "" ? named : Pictures.Find(normalSprite + ending) != null ? normalSprite + ending : normalSprite;
}
