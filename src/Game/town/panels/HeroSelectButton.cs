namespace Gorvath;

/// <summary>Leads back to the town, with or without another hero.</summary>
public sealed class HeroSelectButton : CommonClickButton<HeroSelectButton>
{
    public HeroAttrClone? attr;

    public void OnBackClick() => Leave();

    public void OnSelectClick()
    {
        if (attr is { id: not 0 } hero) HeroDatabase.SetActiveHero(GameData.talvoId, hero.id);
        Leave();
    }

    private static void Leave() => CommonTooltip.Instance?.ShowLoading(GameData.GetMainLevelName());
}
