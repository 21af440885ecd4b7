using Gorvath.Engine;

namespace Gorvath;

/// <summary>Does what the program does once at its start. Then it keeps the player's profile, achievements and scores.</summary>
public sealed partial class SteamWork : Singleton2Mono<SteamWork>
{
    /// <summary>The first picture must not wait for texts and data; the first logo has faded in by then.</summary>
    private const float Patience = 0.7f;

    /// <summary>Texts and data are there. No scene after the logos begins before.</summary>
    public bool isBooted { get; private set; }

    protected override void OnCreated()
    {
        Owner.KeepAcrossScenes();
        SetIntance(this);
    }

    protected override void OnStarted()
    {
        if (!GameData.IsDefalutLanguageChecked)
        {
            GameData.CheckDefalutLanguage();
            GameData.IsDefalutLanguageChecked = true;
        }
        MorvaneConfig.GetInstance().language = MorvaneConfig.DefaultLanguageType;
        Run(Boot());
    }

    protected override void OnLateStep()
    {
        if (isSaveDue) SaveCloudData();
    }

    private IEnumerator<Wait> Boot()
    {
        yield return Wait.Seconds(Patience);
        ReadAll();
        isBooted = true;
    }

    /// <summary>Once at the start, and again when the player has removed an obstacle.</summary>
    public static void ReadAll()
    {
        Obstacle = "";
        try
        {
            InitWork(); // has the key for all that follows
            if (GameData.configMap?.ContainsKey("encrypt_pwd") == true) CloudWork();
            else Obstacle = Incomplete;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Obstacle = e is FileNotFoundException ? Incomplete : Locked;
            ExceptionManager.ErrorTigger(e);
        }
        catch (Exception e)
        {
            if (cloudData is null && iCloudHelper.IsLocalFileExist()) Obstacle = Locked; // it may be whole
            ExceptionManager.ErrorTigger(e);
        }
        isCloudInitSuccessful = cloudData != null;
        PlatformWork.CheckPlatform();
    }

    private static void InitWork()
    {
        GameData.InitUILocalization();
        GameData.InitConfigMap();
        GameData.InitLocalizationMap(); // the rows' texts are the shipped ones for translators, too
    }

    private static void CloudWork()
    {
        var failure = PlatformWork.CreateFile();
        if (!PlatformWork.IsDataFileExsist(PlatformWork.writePath))
        {
            Obstacle = IsUnwritten(failure) ? NoRoom : Incomplete;
            return;
        }
        bool isNewPlayer = !iCloudHelper.IsLocalFileExist();
        if (!isNewPlayer && InitCloudData()) cloudData!.UpdateConfigDataFromCloud();
        DropUnreadable();
        if (isNewPlayer) CreateProfile();
        if (cloudData is null && !isNewPlayer) Obstacle = Damaged;
        else if (KeptFile.SetAside.Count > 0) Findings.Add("at_save_damaged");
        if (Preferences.IsLocked) Findings.Add("at_settings_locked");
    }
}
