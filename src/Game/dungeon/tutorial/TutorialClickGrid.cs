using Gorvath.Engine;

namespace Gorvath;

/// <summary>The one place that can be clicked while an explanation waits for it.</summary>
public sealed class TutorialClickGrid : Component, IPointerTarget
{
    public CustomCursorType type = CustomCursorType.eClick;
    public required Action<int> Clicked { get; init; }

    public void OnPointerHover(bool isOver) => CustomCursor.Instance.Type = isOver ? type : CustomCursorType.eNormal;

    /// <summary>For a hand that rests: the next explanation may be about the same place, or about none.</summary>
    public void UpdateCursor() => OnPointerHover(IsOn && Pointer.Hovered == Owner);

    public void OnPointerClick(int button)
    {
        Clicked(button);
        UpdateCursor();
    }

    /// <summary>Asks for details where there is no second button.</summary>
    public bool OnPointerLongPress()
    {
        Clicked(Input.RightButton);
        return true;
    }
}
