using System.Numerics;

namespace Gorvath.Engine;

/// <summary>Turns the pointer's events into what they mean for the object under it.</summary>
public static class Pointer
{
    /// <summary>A hand that shakes a little still clicks.</summary>
    private const float DragDistance = 4;
    private const float LongPressSeconds = 0.5f;

    private static SceneObject? hovered, pressed;
    private static IDraggable? dragged;
    private static Vector2 pressedAt, last;
    private static int pressedButton;
    private static double pressedTime;
    private static bool isClick, isTooSoon;
    private static (long Changes, Vector2 Place, bool IsVisible) asked;

    /// <summary>The uppermost object with a hit box under the pointer, or null.</summary>
    public static SceneObject? Hovered => hovered.OrNone();

    /// <summary>Where the click lies that is being answered; null while anything else is done.</summary>
    public static Vector2? Answered { get; private set; }

    /// <summary>The object whose drag is going on, or null.</summary>
    public static SceneObject? Dragged => (dragged as Component).OrNone()?.Owner;

    /// <summary>What is pressed sinks, but stays below a hand that rests.</summary>
    private static bool IsHeld =>
        pressed.OrNone() is { IsShown: true } && pressed == hovered && dragged is null && Vector2.Distance(last, pressedAt) <= DragDistance;

    /// <summary>Does to the object what a click does, without a pointer: for the pad, keys and tests.</summary>
    public static void Click(SceneObject target, int button = Input.LeftButton)
    {
        if (button != Input.LeftButton || !Newcomer.Holds(target)) Answer(target, button);
    }

    /// <summary>What is being pressed was not meant: no click follows.</summary>
    public static void WithholdClick() => isClick = false;

    /// <summary>Nobody holds the mouse: it lights nothing, and must not take the light from what the pad chooses next.</summary>
    internal static void Leave() => Hover(null);

    internal static void Take(InputEvent e)
    {
        switch (e.Kind)
        {
            case InputKind.PointerMove:
                Move(e.Position, MouseCursor.IsVisible);
                break;
            case InputKind.PointerDown:
                Move(e.Position);
                Press(e);
                break;
            case InputKind.PointerUp:
                Move(e.Position);
                var held = pressed;
                if (e.Button == pressedButton) Release();
                if (e.IsFinger && hovered != held) Hover(null); // it rests nowhere; only what it has pressed may still tell something
                break;
            case InputKind.Wheel:
                At(e.Position)?.GetAbove<IWheelTarget>()?.OnWheel(e.Value);
                break;
        }
    }

    /// <summary>Once a frame: what moves under a resting pointer is hovered too, if a little later, and a long press takes its time.</summary>
    internal static void Advance()
    {
        if (Clock.Frame % 4 == 0 && asked != (World.Changes, Input.PointerPosition, MouseCursor.IsVisible))
        {
            asked = (World.Changes, Input.PointerPosition, MouseCursor.IsVisible);
            if (!MouseCursor.IsVisible) Hover(null); // nobody holds the mouse
            else if (!Input.IsFinger && !IsHeld) Hover(At(Input.PointerPosition));
        }
        if (!isClick || Clock.RealTime - pressedTime < LongPressSeconds) return;
        pressedTime = double.PositiveInfinity; // once
        foreach (var one in Targets(pressed.OrNone()))
        {
            if (one.OnPointerLongPress()) isClick = false;
        }
    }

    internal static void Reset()
    {
        (hovered, pressed, dragged) = (null, null, null);
        isClick = false;
        asked = default;
    }

    /// <param name="isSeen">One that nobody sees lights nothing until it is pressed.</param>
    private static void Move(Vector2 to, bool isSeen = true)
    {
        var by = to - last;
        last = to;
        if (isSeen && !IsHeld) Hover(At(to));
        if (dragged != null)
        {
            if (Dragged != null && by != default) dragged.OnDrag(by);
        }
        else if (isClick && Vector2.Distance(to, pressedAt) > DragDistance) StartDrag(to);
    }

    private static void Press(InputEvent e)
    {
        if (pressed != null) Release(); // a second button ends what the first began
        pressed = hovered;
        (pressedButton, pressedAt, pressedTime, isClick) = (e.Button, e.Position, Clock.RealTime, true);
        var newcomer = e.Button == Input.LeftButton ? Newcomer.Above(pressed) : null;
        isTooSoon = newcomer != null;
        if (newcomer != null)
        {
            newcomer.Refused?.Invoke();
            return; // a button that does nothing must not look pressed
        }
        foreach (var one in Targets(pressed.OrNone())) one.OnPointerPress(true);
    }

    private static void StartDrag(Vector2 to)
    {
        for (var one = pressed.OrNone(); one != null; one = one.Parent)
        {
            foreach (var component in one.Components.ToArray())
            {
                if (component is not IDraggable { } draggable || !component.IsOn || !draggable.OnDragStart(pressedButton)) continue;
                dragged = draggable;
                isClick = false;
                draggable.OnDrag(to - pressedAt);
                return;
            }
        }
    }

    private static void Release()
    {
        var (target, drag) = (pressed.OrNone(), dragged);
        var carried = Dragged;
        (pressed, dragged) = (null, null);
        if (drag != null && carried != null)
        {
            if (hovered != carried) Drop(carried);
            drag.OnDragEnd();
        }
        foreach (var one in Targets(target)) one.OnPointerPress(false);
        Hover(At(last)); // something else may have come up meanwhile
        if (isClick && !isTooSoon && target != null && target == hovered)
        {
            Answered = last;
            try
            {
                Answer(target, pressedButton);
            }
            finally
            {
                Answered = null;
            }
        }
        isClick = false;
    }

    private static void Answer(SceneObject target, int button)
    {
        foreach (var one in Targets(target)) one.OnPointerClick(button);
    }

    private static void Drop(SceneObject carried)
    {
        foreach (var component in hovered.OrNone()?.Components.ToArray() ?? [])
        {
            if (component is IDropTarget target && component.IsOn) target.OnDrop(carried);
        }
    }

    private static void Hover(SceneObject? now)
    {
        if (now == hovered) return;
        var before = hovered;
        hovered = now;
        foreach (var one in Targets(before.OrNone())) one.OnPointerHover(false);
        foreach (var one in Targets(now)) one.OnPointerHover(true);
    }

    /// <summary>The uppermost object with a hit box at a place on the canvas.</summary>
    public static SceneObject? At(Vector2 point)
    {
        HitBox? top = null;
        foreach (var box in HitBox.Felt)
        {
            if (box.IsStarted && box.Contains(point) && (top is null || box.LiesAbove(top))) top = box;
        }
        return top?.Owner;
    }

    private static IEnumerable<IPointerTarget> Targets(SceneObject? one)
    {
        if (one is null) yield break;
        foreach (var component in one.Components.ToArray())
        {
            if (component is IPointerTarget target && component.IsOn) yield return target;
        }
    }
}
