/*
 * Adds the text, style and letter look of a label to what the base class keeps for one language;
 * with any other target only the base part works.
 */
using Gorvath.Engine;

namespace Gorvath;

public sealed class UILocalizationLabel : UILocalizationWidget
{
    public string text = "";
    public TextStyle style = new();
    public TextLook look = TextLook.Default;

    public override void Restore()
    {
        base.Restore();
        if (target is Label label) (label.Text, label.Style, label.Look) = (text, style, look); // its size follows from these
    }

    public override void Save()
    {
        base.Save();
        if (target is Label label) (text, style, look) = (label.Text, label.Style, label.Look);
    }
}
