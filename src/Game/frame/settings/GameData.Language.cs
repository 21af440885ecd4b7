using System.Globalization;
using Gorvath.Engine;

namespace Gorvath;

public static partial class GameData
{
    public static bool isChinese => CheckCurrentLanguage(LanguageType.eChs) || CheckCurrentLanguage(LanguageType.eChsHexie);

    /// <summary>Words stand without spaces between them, and signs are as wide as letters.</summary>
    public static bool IsWrittenWide => isChinese || CheckCurrentLanguage(LanguageType.eJap);

    /// <summary>Stands between a name and what it means. French wants a space before it, too.</summary>
    public static string Colon => IsWrittenWide ? "：" : CheckCurrentLanguage(LanguageType.eFr) ? " : " : ": ";

    /// <summary>How decimals are written: with a comma from Lisbon to Moscow.</summary>
    public static NumberFormatInfo Numbers => IsWrittenWide || CheckCurrentLanguage(LanguageType.eEn) ? NumberFormatInfo.InvariantInfo : CommaNumbers;

    private static readonly NumberFormatInfo CommaNumbers = new() { NumberDecimalSeparator = "," };

    private static string LanguageId => GameMacro.languageName[(int)MorvaneConfig.GetInstance().language];

    public static bool CheckCurrentLanguage(LanguageType language) => language == MorvaneConfig.GetInstance().language;

    /// <summary>The very first language, where the player's system names none.</summary>
    public static void CheckDefalutLanguage() =>
        MorvaneConfig.GetInstance().language = MorvaneConfig.DefaultLanguageType = LanguageType.eChsHexie;

    public static void InitUILocalization()
    {
        Localization.language = LanguageId;
        Fonts.IsJapanese = CheckCurrentLanguage(LanguageType.eJap);
    }
}
