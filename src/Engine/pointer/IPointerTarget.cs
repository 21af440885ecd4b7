namespace Gorvath.Engine;

/// <summary>
/// What the pointer does to an object that has a <see cref="HitBox"/>. Every component of the object that takes part
/// implements what it needs.
/// </summary>
public interface IPointerTarget
{
    /// <summary>Pressed and released on the object without a drag or a long press between.</summary>
    void OnPointerClick(int button) { }

    void OnPointerPress(bool isDown) { }

    void OnPointerHover(bool isOver) { }

    /// <summary>Held for half a second without moving. True when that meant something: no click follows then.</summary>
    bool OnPointerLongPress() => false;
}
