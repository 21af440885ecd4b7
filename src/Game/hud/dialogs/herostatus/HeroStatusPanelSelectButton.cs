namespace Gorvath;

/// <summary>Something on the hero's sheet that explains itself when it is chosen.</summary>
public abstract class HeroStatusPanelSelectButton : UISelectButton
{
    public required CommonTooltipHeroStatus heroStatus;

    public void OnClick() => heroStatus.Select = this;

    /// <summary>The text of a state, with its count where that matters.</summary>
    protected void Tell(string? name, string? detail, int? count) =>
        heroStatus.detailLabel.Text = name is null ? "" : count is null ? $"{name}{(GameData.isChinese ? "：" : ": ")}{detail}" : string.Format(Localization.Get("at_hero_status_buff"), count, name, detail);
}
