namespace Gorvath.Engine;

/// <summary>Fades the object's first widget, or its panel when it has none, and all below.</summary>
public sealed class AlphaTween : Tween
{
    public float From { get; set; }
    public float To { get; set; } = 1;

    protected override void Apply(float share)
    {
        float alpha = Math.Clamp(From + (To - From) * share, 0, 1);
        if (Get<Widget>() is { } widget) widget.Alpha = alpha;
        else if (Get<Panel>() is { } panel) panel.Alpha = alpha;
    }
}
