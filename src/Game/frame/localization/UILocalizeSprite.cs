/*
 * Shows the picture named for the current language at its own size; an empty name changes nothing.
 */
using Gorvath.Engine;

namespace Gorvath;

public sealed class UILocalizeSprite : UILocalizeValue<string>
{
    protected override void Show(string value)
    {
        if (value == "") return;
        var sprite = Owner.Need<Sprite>();
        sprite.SpriteName = value;
        sprite.MakePixelPerfect();
    }
}
