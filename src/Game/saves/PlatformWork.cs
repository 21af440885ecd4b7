using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Puts the shipped database in its place at every start, so that a new version's tables always count. The player's
/// progress comes back from his profile.
/// </summary>
public static class PlatformWork
{
    private const string ResourceName = "ff";
    private const string FileName = "qvx.data", TempName = "ff_temp";

    public static string writePath => Storage.PathOf(FileName);

    /// <summary>A failure leaves the old file as it was, and is the answer.</summary>
    public static Exception? CreateFile()
    {
        DbManagerEx.CloseDBConnection();
        try
        {
            byte[] scrambled = Resources.ReadBytes(ResourceName) ?? throw new FileNotFoundException($"The game's data file \"{ResourceName}\" is missing");
            Storage.WriteBytes(TempName, CommonUtils.DecryptData(scrambled));
            CheckTemp();
            Storage.Delete(FileName + "-journal"); // of a write that a crash has cut off: it would be played back into the new file
            Storage.Move(TempName, FileName);
            return null;
        }
        catch (Exception e)
        {
            ExceptionManager.ErrorTigger(e);
            return e;
        }
        finally
        {
            DbManagerEx.CloseDBConnection();
            Storage.Delete(TempName);
        }
    }

    public static void CreateFileByCheck()
    {
        if (IsDataFileExsist(writePath)) return;
        Log.Info("data not exist!");
        CreateFile();
    }

    /// <summary>Closes the database; its next use opens it again.</summary>
    public static bool IsDataFileExsist(string path)
    {
        DbManagerEx.CloseDBConnection();
        return File.Exists(path);
    }

    /// <summary>The next load brings the player's profile into the database.</summary>
    public static void CheckPlatform()
    {
        if (!SteamWork.isCloudInitSuccessful) return;
        AsyncLoader.cloudData = SteamWork.cloudData;
        AsyncLoader.isUpdateWork = true;
    }

    private static void CheckTemp()
    {
        DbManagerEx.SetDBPath(Storage.PathOf(TempName));
        if (!DbManagerEx.GetInstance().IsTableExist(UserPropertyAttribute.GetTableName()!)) throw new InvalidDataException("The game's data file is damaged");
        DbManagerEx.CloseDBConnection();
    }
}
