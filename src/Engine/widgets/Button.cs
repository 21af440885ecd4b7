namespace Gorvath.Engine;

/// <summary>
/// Shows a state on the object's sprite and passes the click on. Looks that are not named fall back to the normal one,
/// brighter, sunk or grey.
/// </summary>
public sealed class Button : Component, IPointerTarget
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
        if (button == Input.LeftButton && isUsable) Clicked?.Invoke();
    }

    /// <summary>Looks hovered without a pointer: the pad's choice.</summary>
    public void ShowHovered(bool isHovered) => OnPointerHover(isHovered);

    protected override void OnStarted() => Show();

    protected override void OnDisabled() => (isOver, isPressed) = (false, false);

    protected override void OnEnabled() => Show();

    private void Show()
    {
        if (Get<Sprite>() is not { } sprite) return;
        if (normalSprite == "") normalSprite = sprite.SpriteName;
        var state = State;
        string named = state switch
        {
            ButtonState.Disabled => DisabledSprite,
            _ when isSelected => PressedSprite,
            ButtonState.Pressed => PressedSprite,
            ButtonState.Hover => HoverSprite,
            _ => normalSprite,
        };
        bool isNamed = named != "";
        sprite.SpriteName = isNamed ? named : normalSprite;
        sprite.IsGrey = state == ButtonState.Disabled && !isNamed;
        sprite.Color = isNamed ? Color.White : state switch
        {
            ButtonState.Pressed => Color.Hex(0xb8b0c0),
            ButtonState.Hover => Color.White,
            _ => Color.White,
        };
    }
}
