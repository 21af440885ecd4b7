/*
 * Blends the owner's widget between two colours; the share reaches Lerp unclamped, unlike in
 * AlphaTween.
 */
namespace Gorvath.Engine;

public sealed class ColorTween : Tween
{
    public Color From { get; set; } = Color.White;
    public Color To { get; set; } = Color.White;

    protected override void Apply(float share) => Owner.Need<Widget>().Color = Color.Lerp(From, To, share);
}
