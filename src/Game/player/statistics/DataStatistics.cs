namespace Gorvath;

/// <summary>What has happened: on the floor in play, and in the run before it.</summary>
public static class DataStatistics
{
    public static DataInfo data = new();
    public static DataInfo total = new();

    static DataStatistics() => GameData.onResetAllData += Reset;

    public static void Reset()
    {
        data = new DataInfo();
        total = new DataInfo();
    }

    /// <summary>Adds the floor to the run and begins a new one.</summary>
    public static void SubTotal()
    {
        total.GetTotal(data);
        data = new DataInfo();
    }
}
