using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Keeps what lies below its object centred around the place where the object began. Only across so far.</summary>
public sealed class UIWidgetCenterContainer : Component
{
    public CenterContainerType type;

    private Vector2 mOriginPos;

    protected override void OnStarted() => mOriginPos = Owner.Position;

    protected override void OnLateStep()
    {
        if (type != CenterContainerType.eHorizontal || Layout.Bounds(Owner, Owner) is not { } bounds) return;
        Owner.Position = mOriginPos - new Vector2(bounds.Center.X, 0);
    }
}
