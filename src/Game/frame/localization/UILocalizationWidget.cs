using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>How a widget stands and looks in one language, for texts that need more room there, or less.</summary>
public class UILocalizationWidget : Component
{
    public LanguageType type;
    public Widget? target;

    public Vector2 localPosition, localScale = Vector2.One, size, pivot = new(0.5f);
    public float localRotation;
    public int depth;
    public Color color = Color.White;

    /// <summary>Where it is held on the canvas, if it is.</summary>
    public Vector2 anchorSide, anchorOffset;

    /// <summary>Gives the widget this look.</summary>
    public virtual void Restore()
    {
        if (target is null) return;
        var place = target.Owner;
        (place.Rotation, place.Scale) = (localRotation, localScale);
        (target.Size, target.Depth, target.Color, target.Pivot) = (size, depth, color, pivot);
        place.Position = localPosition;
        if (place.Get<Anchor>() is not { } anchor) return;
        (anchor.Side, anchor.Offset) = (anchorSide, anchorOffset);
        anchor.Apply();
    }

    /// <summary>Takes the look that the widget has now.</summary>
    public virtual void Save()
    {
        if (target is null) return;
        var place = target.Owner;
        (localPosition, localRotation, localScale) = (place.Position, place.Rotation, place.Scale);
        (size, depth, color, pivot) = (target.Size, target.Depth, target.Color, target.Pivot);
        if (place.Get<Anchor>() is { } anchor) (anchorSide, anchorOffset) = (anchor.Side, anchor.Offset);
    }
}
