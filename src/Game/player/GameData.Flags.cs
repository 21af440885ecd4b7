using Gorvath.Engine;

namespace Gorvath;

/// <summary>Flags and counters that outlive the program.</summary>
public static partial class GameData
{
    private const string CartoonKey = "cartoon_showed", TutorialKey = "tutorial_force_showed", MaxPastLevelKey = "MaxPastLevel";
    private const string FirstWorshipKey = "first_worship_god", LanguageCheckedKey = "IsDefalutLanuageChecked";
    private const string InitialPropsKey = "OriginPropTypes", InitialGodKey = "OriginGodType";
    private const string DiedCountKey = "died_count"; // of the database
    private static readonly string[] FinalBossKills = ["AdKilledCounts", "WiKilledCounts", "WaKilledCounts"];

    public static bool hasCartoonShowed
    {
        get => Preferences.GetString(CartoonKey) != "";
        set => SetFlag(CartoonKey, value);
    }

    public static bool hasTutorialForceShowed
    {
        get => Preferences.GetString(TutorialKey) != "";
        set => SetFlag(TutorialKey, value);
    }

    /// <summary>The deepest floor ever reached; a lower value changes nothing.</summary>
    public static int MaxPastLevel
    {
        get => Preferences.GetInt(MaxPastLevelKey);
        set
        {
            if (value > MaxPastLevel) Preferences.SetInt(MaxPastLevelKey, value);
        }
    }

    /// <summary>The player has followed no god so far, and gets the tip about it.</summary>
    public static bool IsFirstWorship => Preferences.GetInt(FirstWorshipKey) == 0;

    /// <summary>Setting true marks the tip as shown. It reads the other way round: ask <see cref="IsFirstWorship"/>.</summary>
    public static bool FirstWorshipGodTipShowed
    {
        get => IsFirstWorship;
        set => Preferences.SetInt(FirstWorshipKey, value ? 1 : 0);
    }

    /// <summary>Rules that are told once.</summary>
    public static bool HasRead(string key) => Preferences.GetInt($"read_{key}") != 0;

    public static void SetRead(string key) => Preferences.SetInt($"read_{key}", 1);

    public static bool IsDefalutLanguageChecked
    {
        get => Preferences.GetInt(LanguageCheckedKey) != 0;
        set => Preferences.SetInt(LanguageCheckedKey, value ? 1 : 0);
    }

    /// <summary>The props chosen in the town for the next run.</summary>
    public static List<PropType> GetInitialPropConfig()
    {
        var props = new List<PropType>();
        foreach (string name in Preferences.GetString(InitialPropsKey).Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            if (Enum.TryParse<PropType>(name, out var prop)) props.Add(prop);
        }
        return props;
    }

    /// <summary>Empty places are left out.</summary>
    public static void SetInitialPropConfig(IEnumerable<PropType> props) =>
        Preferences.SetString(InitialPropsKey, string.Join(',', props.Where(static prop => prop != PropType.eUnknow)));

    public static GodType GetInitialGodType() => Enum.TryParse<GodType>(Preferences.GetString(InitialGodKey), out var god) ? god : 0;

    public static void SetInitialGodType(GodType type) => Preferences.SetString(InitialGodKey, type.ToString());

    /// <summary>Deaths in all runs.</summary>
    public static int TotalDiedCount() => DataFactory.GetIntProperty(DiedCountKey, 0);

    public static void TotalDiedCountInCrease() => SetTotalDiedCount(TotalDiedCount() + 1);

    public static void SetTotalDiedCount(int count) => DataFactory.SetIntProperty(DiedCountKey, count);

    /// <summary>Whether the final boss was ever beaten.</summary>
    public static bool CheckGamePass() => FinalBossKills.Any(static key => Preferences.GetInt(key) > 0);

    private static void SetFlag(string key, bool isSet)
    {
        if (isSet) Preferences.SetString(key, "true");
        else Preferences.Delete(key);
    }
}
