using Gorvath.Engine;

namespace Gorvath;

/// <summary>Something on the hero's sheet that explains itself when it is chosen.</summary>
public abstract class HeroStatusPanelSelectButton : UISelectButton
{
    public required CommonTooltipHeroStatus heroStatus;

    /// <summary>Lies behind the icon, and lights up while the button is chosen.</summary>
    protected abstract Sprite Ground { get; }

    public void OnClick() => heroStatus.Select = this;

    public override void Select() => Ground.SpriteName = "button_page_02";

    public override void UnSelect()
    {
        Ground.SpriteName = "button_page_01";
        heroStatus.detailLabel.Text = Localization.Get("at_hero_sheet");
    }

    /// <summary>The text of a state, with its count where that matters.</summary>
    protected void Tell(string? name, string? detail, int? count) =>
        heroStatus.detailLabel.Text = name is null ? ""
            : count is null ? $"{name}{GameData.Colon}{detail}"
            : string.Format(Localization.Get("at_hero_status_buff"), count, name, detail);
}
