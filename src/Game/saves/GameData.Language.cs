namespace Gorvath;

public static partial class GameData
{
    /// <summary>Leads to the town, and changes the language behind the closed doors.</summary>
    public static void ChangeLanguage(LanguageType type) => Loading.GotoMainScene(() =>
    {
        if (!GameScenes.IsLoaded(GetGameLogoLevelName()) && !GameScenes.IsLoaded(GetMainLevelName())) Hero.LeaveRun(true);
        MorvaneConfig.GetInstance().language = MorvaneConfig.DefaultLanguageType = type;
        if (BackpackInit.GetInstance() is { } bag) UILocalization.DoRestore(bag.Owner, type);
        if (CommonTooltip.GetInstance() is { } dialogs) UILocalization.DoRestore(dialogs.toast.Owner, type);
        ReInitWork();
        AsyncLoader.StartLoad(isChangeLanguage: !AsyncLoader.isUpdateWork); // at the title the profile is still to come
    });
}
