/*
 * Shows the current language's texture and sizes the view to the texture's width and height.
 */
using Gorvath.Engine;

namespace Gorvath;

public sealed class UILocalizeTexture : UILocalizeValue<PixelTexture>
{
    protected override void Show(PixelTexture value)
    {
        var view = Owner.Need<TextureView>();
        view.Texture = value;
        view.Size = new System.Numerics.Vector2(value.Width, value.Height);
    }
}
