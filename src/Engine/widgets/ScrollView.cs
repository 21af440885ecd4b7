using System.Numerics;

namespace Gorvath.Engine;

/// <summary>
/// Shows a part of what stands below the object named "content" and moves it by drag and wheel. Let go outside the
/// bounds, the content springs back.
/// </summary>
public sealed class ScrollView : Component, IDraggable, IWheelTarget
{
    private const float WheelStep = 40;
    private const float SpringStrength = 0.2f;
    private const float Friction = 0.92f;

    private Vector2 speed;
    private Vector2? target;
    private bool isDragged;

    /// <summary>The visible part, in units of the view, around its place.</summary>
    public Vector2 ViewSize
    {
        get;
        set
        {
            field = value;
            if (Content != null) Fit();
        }
    }

    public bool IsHorizontal { get; set; }
    public bool IsVertical { get; set; } = true;

    public Action? DragStarted { get; set; }
    public Action? DragFinished { get; set; }

    public SceneObject Content { get; private set; } = null!;

    /// <summary>How far the content is moved from where it began; settable, and not held to the bounds.</summary>
    public Vector2 Offset
    {
        get => Content.Position;
        set
        {
            Content.Position = value;
            (speed, target) = (default, null);
        }
    }

    /// <summary>From 0 (left, top) to 1 (right, bottom); 0 when everything fits.</summary>
    public Vector2 Share
    {
        get
        {
            var (low, high) = Range();
            return new Vector2(Part(Offset.X, high.X, low.X), Part(Offset.Y, low.Y, high.Y));
        }
        set
        {
            var (low, high) = Range();
            Offset = new Vector2(high.X + (low.X - high.X) * Math.Clamp(value.X, 0, 1), low.Y + (high.Y - low.Y) * Math.Clamp(value.Y, 0, 1));
        }
    }

    /// <summary>There is more than can be seen at once.</summary>
    public bool IsLonger => Range() is var (low, high) && low != high;

    /// <summary>Glides there, and stays within the bounds.</summary>
    public void SpringTo(Vector2 offset) => target = Clamped(offset);

    /// <summary>Back to the beginning, after the content has changed.</summary>
    public void ResetOffset() => Share = Vector2.Zero;

    public bool OnDragStart(int button)
    {
        if (button != Input.LeftButton || !IsLonger) return false;
        isDragged = true;
        target = null;
        DragStarted?.Invoke();
        return true;
    }

    public void OnDrag(Vector2 by)
    {
        speed = by * Axes;
        bool isOutside = Clamped(Offset) != Offset;
        Content.Position += speed * (isOutside ? 0.5f : 1);
    }

    public void OnDragEnd()
    {
        isDragged = false;
        DragFinished?.Invoke();
    }

    public void OnWheel(float notches) =>
        SpringTo((target ?? Offset) + (IsVertical ? new Vector2(0, -notches) : new Vector2(notches, 0)) * WheelStep);

    protected override void OnCreated()
    {
        Content = Owner.Child("content") ?? new SceneObject("content", Owner);
        if (Get<Panel>() is null) Owner.Add<Panel>();
        if (Get<HitBox>() is null) Owner.Add(new HitBox { Depth = -1000 });
        Fit();
    }

    protected override void OnStep()
    {
        if (isDragged) return;
        if (speed != default)
        {
            Content.Position += speed;
            speed = speed.LengthSquared() < 0.01f || Clamped(Offset) != Offset ? default : speed * Friction;
        }
        var goal = target ?? Clamped(Offset);
        if (goal == Offset) return;
        bool isNear = Vector2.Distance(goal, Offset) < 0.3f;
        Content.Position = isNear ? goal : Vector2.Lerp(Offset, goal, SpringStrength);
        if (isNear) target = null;
    }

    private void Fit()
    {
        Owner.Need<Panel>().Clip = Box.Around(Vector2.Zero, ViewSize);
        Owner.Need<HitBox>().Size = ViewSize;
    }

    private Vector2 Axes => new(IsHorizontal ? 1 : 0, IsVertical ? 1 : 0);

    private static float Part(float value, float from, float to) => from == to ? 0 : Math.Clamp((value - from) / (to - from), 0, 1);

    private Vector2 Clamped(Vector2 offset)
    {
        var (low, high) = Range();
        return Vector2.Clamp(offset, low, high);
    }

    /// <summary>The offsets at which the content still fills the view: its top left and its bottom right in view.</summary>
    private (Vector2 Low, Vector2 High) Range()
    {
        if (Layout.Bounds(Content, Content) is not { } box) return (default, default);
        var half = ViewSize / 2;
        float left = -half.X - box.Left, top = half.Y - box.Top; // offsets that show the beginning
        float low = IsHorizontal ? MathF.Min(left, half.X - box.Right) : Offset.X;
        float high = IsHorizontal ? left : Offset.X;
        float from = IsVertical ? top : Offset.Y;
        float to = IsVertical ? MathF.Max(top, -half.Y - box.Bottom) : Offset.Y;
        return (new Vector2(low, from), new Vector2(high, to));
    }
}
