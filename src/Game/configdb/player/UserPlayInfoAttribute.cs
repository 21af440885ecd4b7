using Gorvath.Engine;

namespace Gorvath;

/// <summary>How far the player is: the floor of the run in progress, the level of the arena.</summary>
[DBTableAttr("user_play_info")]
public sealed class UserPlayInfoAttribute : DbObjectBase<UserPlayInfoAttribute>
{
    [DBFieldAttr("id")] public int id = 1;
    [DBFieldAttr("user_id")] public string userId = "";

    /// <summary>0 while there is no run.</summary>
    [DBFieldAttr("current_level")] public int curLvl = 1;
    [DBFieldAttr("current_arena_level")] public int curArenaLvl = 1;

    /// <summary>Whoever has reached the last arena plays a random one from then on.</summary>
    public static UserPlayInfoAttribute? GetUserPlayInfoByUserId(string userId)
    {
        var info = GetWhere("user_id", userId)?[0];
        if (info is null) return null;
        int arenas = ArenaAttribute.ReadRecordsCount();
        if (info.curArenaLvl >= arenas) info.curArenaLvl = Chance.Rules.Range(1, arenas + 1);
        return info;
    }

    /// <summary>The fight that he has really reached.</summary>
    public static int GetArenaLvl(string userId) => GetWhere("user_id", userId)?[0].curArenaLvl ?? 1;

    public static bool UpdateCurrentLvl(string userId, int curLvl) => Save(userId, "current_level", curLvl);

    public static bool UpdateCurrentArenaLvl(string userId, int curLvl) => Save(userId, "current_arena_level", curLvl);

    private static bool Save(string userId, string column, int value) =>
        UpdateDataToDbEx(new UserPlayInfoAttribute(), [new CoupleItem(column, $"{value}")], [new CoupleItem("user_id", userId)]);
}
