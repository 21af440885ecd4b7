using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>An arrow that moves a scroll view by a step.</summary>
public sealed class UIScrollViewButton : Component, IPointerTarget
{
    /// <summary>The nearest one above, if none is set.</summary>
    public ScrollView? scrollView;
    public UIScrollViewButtonType type = UIScrollViewButtonType.eDown;

    /// <summary>The step, as a share of the whole way.</summary>
    public float deltaAmount = 0.1f;

    public void OnPointerClick(int button)
    {
        if (scrollView is not { IsHorizontal: true } and not { IsVertical: true }) return;
        scrollView.Share += deltaAmount * type switch
        {
            UIScrollViewButtonType.eUp => new Vector2(0, -1),
            UIScrollViewButtonType.eDown => new Vector2(0, 1),
            UIScrollViewButtonType.eLeft => new Vector2(-1, 0),
            _ => new Vector2(1, 0),
        };
    }

    protected override void OnStarted() => scrollView ??= Owner.GetAbove<ScrollView>();
}
