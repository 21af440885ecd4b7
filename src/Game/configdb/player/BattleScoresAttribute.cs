/*
 * Keeps a score table of limited size. UpdateBattleScores inserts while there is room and
 * afterwards overwrites the lowest row, while the getters leave the sorting to SQL.
 */
namespace Gorvath;

/// <summary>The best scores; a new one takes a free place or that of the lowest.</summary>
[DBTableAttr("user_battle_scores")]
public sealed class BattleScoresAttribute : DbObjectBase<BattleScoresAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("scores")] public int scores;
    [DBFieldAttr("hero_id")] public int heroId;
    [DBFieldAttr("level")] public int level;
    [DBFieldAttr("scene_mode")] public SceneMode sceneMode;
    [DBFieldAttr("conquer_type")] public ConquerType conquerType;

    /// <summary>
    /// With a maximum of 10 and 10 rows whose lowest is 300, a score of 299 is refused with false,
    /// but 300 replaces that row.
    /// </summary>
    public static bool UpdateBattleScores(BattleScoresAttribute attr, int maximum)
    {
        if (ReadRecordsCount() < maximum) return attr.InsertDataToDb();
        if (GetMinBattleScore() is not { } lowest || attr.scores < lowest.scores) return false;
        // Taking the lowest row's id aims the update at that row, so the number of rows stays the
        // same.
        attr.id = lowest.id;
        return attr.UpdateDataToDb();
    }

    public static BattleScoresAttribute? GetMinBattleScore() => ExecuteQuery($"SELECT * FROM {GetTableName()} ORDER BY scores ASC LIMIT 1")?[0];

    public static BattleScoresAttribute? GetMaxBattleScore() => ExecuteQuery($"SELECT * FROM {GetTableName()} ORDER BY scores DESC LIMIT 1")?[0];

    /// <summary>Best first.</summary>
    public static List<BattleScoresAttribute>? GetBattleScoresList(int maximum) =>
        ExecuteQuery($"SELECT * FROM {GetTableName()} ORDER BY scores DESC LIMIT {maximum}");
}
