using Gorvath.Engine;

namespace Gorvath;

/// <summary>What kind of build this is, and the language in force. The newest object of its kind counts.</summary>
public sealed class MorvaneConfig : Component
{
    private const string DefaultLanguageKey = "ff_default_language";
    private const LanguageType FirstLanguage = LanguageType.eChsHexie;

    private static MorvaneConfig? mInstance;

    public LanguageType language = FirstLanguage;
    public BuildType buildType = BuildType.eTesting;

    /// <summary>Texts come from a translator's work folder instead of the shipped tables.</summary>
    public bool isWithLocalizationTool;

    /// <summary>The language that the player has chosen, kept from start to start.</summary>
    public static LanguageType DefaultLanguageType
    {
        get
        {
            var stored = (LanguageType)Preferences.GetInt(DefaultLanguageKey, (int)FirstLanguage);
            return Enum.IsDefined(stored) ? stored : FirstLanguage;
        }
        set => Preferences.SetInt(DefaultLanguageKey, (int)value);
    }

    /// <summary>As the build was made; without a word about it, for players.</summary>
    public static MorvaneConfig Make(string? build)
    {
        var type = build is null ? BuildType.eRelease : Enum.Parse<BuildType>(build);
        return new MorvaneConfig { buildType = type, isWithLocalizationTool = type == BuildType.eDevelopment && Localization.HasWork };
    }

    /// <summary>Made from the template "ff_config" on first use.</summary>
    public static MorvaneConfig GetInstance()
    {
        if (mInstance.Exists()) return mInstance;
        var made = Templates.Instantiate("ff_config").Need<MorvaneConfig>();
        made.language = FirstLanguage;
        return made;
    }

    protected override void OnCreated()
    {
        mInstance.OrNone()?.Owner.Destroy();
        mInstance = this;
        Owner.KeepAcrossScenes();
    }
}
