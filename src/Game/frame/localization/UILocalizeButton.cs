/*
 * Gives the button beside it the four pictures of the current language; where the base class finds
 * no value, the present ones stay.
 */
using Gorvath.Engine;

namespace Gorvath;

public sealed class UILocalizeButton : UILocalizeValue<UILocalizeButtonAttribute>
{
    protected override void Show(UILocalizeButtonAttribute value)
    {
        var button = Owner.Need<Button>();
        (button.HoverSprite, button.PressedSprite, button.DisabledSprite) = (value.hoverSprite, value.pressSprite, value.disableSprite);
        button.NormalSprite = value.normalSprite;
    }
}
