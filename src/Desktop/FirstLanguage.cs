using Gorvath.Engine;

namespace Gorvath.Desktop;

/// <summary>The very first start speaks what the player's system speaks. Later his own choice counts.</summary>
internal static class FirstLanguage
{
    private static readonly Dictionary<string, LanguageType> Known = new()
    {
        ["en"] = LanguageType.eEn, ["zh"] = LanguageType.eChsHexie, ["ja"] = LanguageType.eJap, ["de"] = LanguageType.eGer, ["fr"] = LanguageType.eFr,
        ["es"] = LanguageType.eSpa, ["pt"] = LanguageType.ePor, ["ru"] = LanguageType.eRus,
    };

    public static void Choose()
    {
        if (GameData.IsDefalutLanguageChecked) return;
        var preferred = SystemLanguages.Read();
        if (preferred.Count == 0) return; // the game has a language for that
        MorvaneConfig.DefaultLanguageType = Known.GetValueOrDefault(preferred.Find(Known.ContainsKey) ?? "en");
        GameData.IsDefalutLanguageChecked = true;
    }
}
