namespace Gorvath;

public static partial class GameData
{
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

    /// <summary>The table is read once, until a change of language drops it.</summary>
    public static void InitLocalizationMap() => localizationDBMap ??= CSVFileHelper.GetLanguage(LanguageId);
}
