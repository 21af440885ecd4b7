namespace Gorvath;

/// <summary>The build that has prepared the database. There is one row at most.</summary>
[DBTableAttr("build_info")]
public sealed class BuildInfoAttribute : DbObjectBase<BuildInfoAttribute>
{
    [DBFieldAttr("id")] public int id;

    /// <summary>Three numbers with points between them.</summary>
    [DBFieldAttr("build_ver")] public string buildVer = "";

    /// <summary>Month, day and year.</summary>
    [DBFieldAttr("build_time")] public string buildTime = "";

    /// <summary>Ticks of 100 nanoseconds since the year 1, local time.</summary>
    [DBFieldAttr("build_time_sec")] public long buildTimeSec;

    public static BuildInfoAttribute? GetBuildInfo() => ExecuteQuery($"SELECT * FROM {GetTableName()} ORDER BY id DESC LIMIT 1")?[0];

    public void UpdateBuildInfo()
    {
        if (GetBuildInfo() is { } old)
        {
            id = old.id;
            UpdateDataToDb();
        }
        else InsertDataToDb();
    }
}
