namespace Gorvath.Engine;

/// <summary>Fills the sprite of the child "fill" by a share. A ratio over an empty range is 0.</summary>
public sealed class ProgressBar : Component
{
    private float value;
    private Sprite? fill;

    public float Value
    {
        get => value;
        set
        {
            this.value = float.IsFinite(value) ? Math.Clamp(value, 0, 1) : 0;
            if ((fill ??= Owner.Below("fill")?.Get<Sprite>()) is { } sprite) sprite.FillAmount = this.value;
        }
    }
}
