/*
 * Stands for one tattoo on the hero's sheet: setting Attr changes the icon along with it, and
 * Select writes the tattoo's detail straight into the shared label, without Tell's name or count.
 */
using Gorvath.Engine;

namespace Gorvath;

public sealed class CommonTooltipHeroStatusTattoo : HeroStatusPanelSelectButton
{
    public required Sprite buttonColor, iconSprite;

    private GodBuffAttribute? mAttr;

    public GodBuffAttribute? Attr
    {
        get => mAttr;
        set
        {
            mAttr = value;
            iconSprite.SpriteName = value?.iconName ?? "";
        }
    }

    protected override Sprite Ground => buttonColor;

    public override void Select()
    {
        base.Select();
        heroStatus.detailLabel.Text = Attr?.detail ?? "";
    }
}
