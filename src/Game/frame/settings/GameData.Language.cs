namespace Gorvath;

public static partial class GameData
{
    public static bool isChinese => CheckCurrentLanguage(LanguageType.eChs) || CheckCurrentLanguage(LanguageType.eChsHexie);

    private static string LanguageId => GameMacro.languageName[(int)MorvaneConfig.GetInstance().language];

    public static bool CheckCurrentLanguage(LanguageType language) => language == MorvaneConfig.GetInstance().language;

    /// <summary>The very first language. The system's own is not asked.</summary>
    public static void CheckDefalutLanguage() =>
        MorvaneConfig.GetInstance().language = MorvaneConfig.DefaultLanguageType = LanguageType.eChsHexie;

    public static void InitUILocalization() => Localization.language = LanguageId;

    /// <summary>The table is read once, until a change of language drops it.</summary>
    public static void InitLocalizationMap() => localizationDBMap ??= CSVFileHelper.GetLanguage(LanguageId);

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

    /// <summary>Drops all that holds texts.</summary>
    public static void ReInitWork()
    {
        localizationMap = null;
        localizationDBMap = null;
        heroBaseList = null;
        equipBaseMap = null;
        propMap = null;
        buffAttrInfos = null;
        debuffAttrInfos = null;
        monsterBaseMap = null;
        bossMonsterBaseMap = null;
        eliteMonsterBaseMap = null;
        monsterAffixMap = null;
        trapBaseMap = null;
        auxiliaryBaseMap = null;
        terrainBaseMap = null;
        InitUILocalization();
        InitLocalizationMap();
    }
}
