/*
 * Adds picture, slicing and fill to what the base class keeps of a widget for one language.
 */
using Gorvath.Engine;

namespace Gorvath;

public sealed class UILocalizationSprite : UILocalizationWidget
{
    public string spriteName = "";
    public bool isSliced;
    public float fillAmount = 1;
    public SpriteFill fillDirection;

    public override void Restore()
    {
        // The picture goes first, so that the saved size and place are written last and stand.
        if (target is Sprite sprite) (sprite.SpriteName, sprite.IsSliced, sprite.FillAmount, sprite.Fill) = (spriteName, isSliced, fillAmount, fillDirection);
        base.Restore();
    }

    public override void Save()
    {
        base.Save();
        if (target is Sprite sprite) (spriteName, isSliced, fillAmount, fillDirection) = (sprite.SpriteName, sprite.IsSliced, sprite.FillAmount, sprite.Fill);
    }
}
