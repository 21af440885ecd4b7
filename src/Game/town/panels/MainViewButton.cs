using Gorvath.Engine;

namespace Gorvath;

/// <summary>Leads from one view of the town to another, with its music. No view has such a button yet.</summary>
public sealed class MainViewButton : CommonClickButton<MainViewButton>
{
    private const float FadeSeconds = 2;

    /// <summary>Where players find those who made the game.</summary>
    private static string Page => GameData.configMap?.GetValueOrDefault("web_page") ?? "";

    public static void OnToHeroSelectClick() => Fade(from: "mainbg", to: "mainbg2");

    public static void OnBacktoMainPanelClick() => Fade(from: "mainbg2", to: "mainbg");

    public static void OnSwitchHeroClick() => CommonTooltip.Instance?.ShowLoading(HeroSelectScene.LevelName);

    public static void OnFeedbackButtonClick()
    {
        if (Page != "") App.OpenAddress(Page);
    }

    private static void Fade(string from, string to)
    {
        var audio = AudioManager.GetInstance();
        audio?.PlayGradientVolume(from, 1, 0, FadeSeconds, false);
        audio?.PlayGradientVolume(to, 0, 1, FadeSeconds, false);
    }
}
