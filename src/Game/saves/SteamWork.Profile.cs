using System.Text.Json;
using Gorvath.Engine;

namespace Gorvath;

// The player's profile: read once at the start, and written whenever something must not be lost.
public sealed partial class SteamWork
{
    /// <summary>The profile was read or made at the start.</summary>
    public static bool isCloudInitSuccessful = true;

    /// <summary>The profile as it was last read or saved.</summary>
    public static CloudData? cloudData;

    /// <summary>
    /// Obstacles that a player can remove: a profile of which no version is whole, one that can't be opened, and a first start that can't write.
    /// </summary>
    public const string Damaged = "at_storage_first", Locked = "at_storage_locked", NoRoom = "at_no_room";

    /// <summary>The obstacle of a game that lacks a part.</summary>
    private const string Incomplete = "at_game_incomplete";

    private static bool isSaveDue;

    /// <summary>The text that tells why the profile can't be used, and that nobody gets past the title for now; empty when all is well.</summary>
    public static string Obstacle { get; private set; } = "";

    /// <summary>Texts about damaged saves, for the title to show.</summary>
    public static List<string> Findings { get; } = [];

    public static void SaveCloudData() => Save(CloudData.SaveCloudData);

    /// <summary>After a single unlock.</summary>
    public static void SmallSaveCloudData() => Save(static () => CloudData.SmallSaveCloudData(cloudData));

    /// <summary>Nothing else: the player may be in the middle of a floor.</summary>
    public static void SaveGifts(RedeemPackage gifts) => Save(() => CloudData.SaveGifts(cloudData, gifts));

    /// <summary>Asked before a run is put aside, which ends what the floor has given it.</summary>
    public static bool CanSave() => cloudData is null && !AsyncLoader.IsProfileInPlay || iCloudHelper.HasRoom();

    /// <summary>At the end of this frame, once for all that has changed until then.</summary>
    public static void SaveSoon() => isSaveDue = true;

    /// <summary>False when there is nothing that can be read. All files stay as they are until the player gives them up.</summary>
    public static bool InitCloudData()
    {
        if (cloudData != null || iCloudHelper.LoadLocalFile(IsProfile) != null) return true;
        Log.Info("cloud data is null");
        return false;
    }

    /// <summary>The player goes on without his earlier deeds.</summary>
    public static void GiveUpProfile()
    {
        iCloudHelper.PutAside();
        Obstacle = "";
    }

    private static bool IsUnwritten(Exception? e) => e is IOException and not FileNotFoundException or UnauthorizedAccessException;

    private static bool IsProfile(string text)
    {
        try
        {
            cloudData = CloudData.ParseToObject(CommonUtils.DecryptData(text));
        }
        catch (Exception e) when (e is FormatException or InvalidDataException or ArgumentException or JsonException)
        {
            Log.Error($"decrypt error => {e}");
        }
        return cloudData != null;
    }

    private static void Save(Func<CloudData> takeSnapshot)
    {
        isSaveDue = false;
        GameService.KeepFile();
        if (!AsyncLoader.IsProfileInPlay && cloudData is null) return;
        try
        {
            if (AsyncLoader.IsProfileInPlay) GameData.userProperty?.UpdateDataToDb(); // gold changes hands in memory
            // Before the profile has reached the database only the flags and counters of the preferences are renewed.
            cloudData = AsyncLoader.IsProfileInPlay ? takeSnapshot() : CloudData.SaveCloudDataOfConfigData(cloudData);
            if (!cloudData.CheckDataValid()) return;
            iCloudHelper.SaveLocalFile(CommonUtils.EncryptData(cloudData.ChangeToString()));
            ExceptionManager.IsUnsaved = false;
        }
        catch (Exception e)
        {
            DbManagerEx.CloseDBConnection();
            ExceptionManager.TellUnsaved(e);
        }
    }

    /// <summary>A new player's profile is that of the shipped database.</summary>
    private static void CreateProfile()
    {
        Log.Info("Create GameSave File");
        try
        {
            cloudData = CloudData.SaveCloudData();
            iCloudHelper.SaveLocalFile(CommonUtils.EncryptData(cloudData.ChangeToString()));
        }
        catch (Exception e)
        {
            cloudData = null;
            DbManagerEx.CloseDBConnection();
            ExceptionManager.ErrorTigger(e);
            if (IsUnwritten(e)) Obstacle = NoRoom;
        }
    }

    /// <summary>What can't be read must not be offered to the player, nor keep the profile from being saved.</summary>
    private static void DropUnreadable()
    {
        if (!IsReadable("QVXStash", static text => QVXStash.ParseToObject(text)?.CheckDataValid() ?? false))
        {
            Preferences.SetString("QVXStash", "");
            Preferences.SetInt("GamePause", 0);
            if (cloudData != null) cloudData.qvxStash = null;
            Findings.Add("at_run_lost");
        }
        if (!IsReadable("HeroGift", static text => HeroGiftInfo.ParseToObject(text) != null)) Preferences.SetString("HeroGift", "");
    }

    private static bool IsReadable(string key, Func<string, bool> isWhole)
    {
        if (Preferences.GetString(key) is not { Length: > 0 } stored) return true;
        string reason = "it lacks a part";
        try
        {
            if (isWhole(CommonUtils.DecryptData(stored))) return true;
        }
        catch (Exception e)
        {
            reason = $"{e}";
        }
        Log.Error($"{key} can't be read: {reason}");
        return false;
    }
}
