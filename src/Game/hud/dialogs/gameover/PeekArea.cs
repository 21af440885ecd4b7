using Gorvath.Engine;

namespace Gorvath;

/// <summary>Whoever holds the button down here sees what lies behind the page: the floor that was his last.</summary>
public sealed class PeekArea : Component, IPointerTarget
{
    public required Panel Page { get; init; }

    public void OnPointerPress(bool isDown) => Page.Alpha = isDown ? 0 : 1;

    protected override void OnDisabled() => Page.Alpha = 1;
}
