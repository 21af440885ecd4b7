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

    public override void Select()
    {
        buttonColor.SpriteName = "button_page_02";
        heroStatus.detailLabel.Text = Attr?.detail ?? "";
    }

    public override void UnSelect()
    {
        buttonColor.SpriteName = "button_page_01";
        heroStatus.detailLabel.Text = "";
    }
}
