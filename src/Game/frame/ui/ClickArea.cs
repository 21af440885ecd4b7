using Gorvath.Engine;

namespace Gorvath;

/// <summary>Feels clicks without looking like a button.</summary>
public sealed class ClickArea : Component, IPointerTarget
{
    public Action? Clicked { get; set; }

    public void OnPointerClick(int button)
    {
        if (button == Input.LeftButton) Clicked?.Invoke();
    }
}
