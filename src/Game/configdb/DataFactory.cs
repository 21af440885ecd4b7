/*
 * Loads shared game data from the database and keeps the player's settings as pairs of key and
 * text. The loaders for texts and props fill fields of GameData only while these are null;
 * GameData.ReInitWork sets them to null, and the next call loads them again in the new language.
 * Settings have no such field here: the setters all end in SetStringProperty, the getters all
 * start from Find, and each typed pair must agree on the text format.
 */
using System.Globalization;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>What the game asks of the database beside the rows of one class.</summary>
public static partial class DataFactory
{
    private const string Properties = "properties";
    private const int LastTunedFloor = 100;

    private static readonly TableCache<Dictionary<int, (int Min, int Max)>> GoldBuckets = new(static () =>
    {
        var reader = DbManager.GetInstance().ReadFullTable("gold_bucket");
        // When two rows share an id, the later one wins.
        var buckets = new Dictionary<int, (int, int)>();
        while (reader.Read()) buckets[reader.Int("id")] = (reader.Int("min_bucket"), reader.Int("max_bucket"));
        return buckets;
    });

    public static TreasureClassAttribute? GetTCById(int id) => TreasureClassAttribute.GetTcById(id);

    /// <summary>A pile of gold: both ends of its range can come; 0 for an unknown one.</summary>
    public static int GetGoldById(int id) => GoldBuckets.Value.TryGetValue(id, out var range) ? Chance.Rules.Range(range.Min, range.Max + 1) : 0;

    /// <summary>Rows and columns of a board; null for a form that leaves the size as it is.</summary>
    public static (int Rows, int Cols)? GetBoardSize(SceneGridsType type) => type switch
    {
        SceneGridsType.eUnknow or SceneGridsType.eDefault or SceneGridsType.eR5C8 => (5, 8),
        SceneGridsType.eR4C5 => (4, 5),
        SceneGridsType.eR4C6 => (4, 6),
        SceneGridsType.eR4C7 => (4, 7),
        SceneGridsType.eR5C5 => (5, 5),
        SceneGridsType.eR5C6 => (5, 6),
        SceneGridsType.eR5C7 => (5, 7),
        SceneGridsType.eR6C8 => (6, 8),
        SceneGridsType.eR7C8 => (7, 8),
        _ => null,
    };

    /// <summary>The other modes have no rows below floor 100: a random one serves, another at every call.</summary>
    public static SceneAttribute? GetSceneAttrByLvlAndMode(int index, SceneMode mode, GameMode gameMode)
    {
        // The upper end of Range is not drawn, hence the + 1: floor 130 becomes one of 1 to 100,
        // while floor 100 keeps its own row.
        if (gameMode != GameMode.eNormal && index > LastTunedFloor) index = Chance.Rules.Range(1, LastTunedFloor + 1);
        return gameMode switch
        {
            GameMode.eNormal => SceneNormalAttribute.GetByFloorAndMode(index, mode),
            GameMode.eInfinite => SceneInfiniteAttribute.GetByFloorAndMode(index, mode),
            GameMode.eDownthrow => SceneDownthrowAttribute.GetByFloorAndMode(index, mode),
            _ => null,
        };
    }

    public static bool GetLocalizationTable()
    {
        // Without rows the map is empty but not null, so it counts as loaded. Two rows of the same
        // type make ToDictionary throw.
        GameData.localizationMap ??= (LocalizationAttribute.GetAllDataFromDb() ?? [])
            .ToDictionary(static row => row.type, static row => LanguageTable.Text(row.field));
        return true;
    }

    /// <summary>The first row of each type counts; all rows of the pool count in its weight.</summary>
    public static bool GetPropsTable()
    {
        if (GameData.propMap != null) return true;
        // The map stays null here, so the next call tries again.
        if (PropAttribute.GetAllDataFromDb() is not { } rows) return false;
        var map = new Dictionary<PropType, PropAttribute>();
        foreach (var row in rows)
        {
            row.SetLanguage();
            row.InitGroup();
            if (row.type != PropType.eUnknow) map.TryAdd(row.type, row);
        }
        PropPool.dropPoolBase = rows.Where(static row => row.isInDropPool).Sum(static row => row.dropBase);
        // Set last, because a map that isn't null means loaded: if a step above throws, the next
        // call starts over.
        GameData.propMap = map;
        return true;
    }

    public static bool UpdateProp(int propId, bool isInDropPool) => PropAttribute.UpdateProp(propId, isInDropPool);

    /// <summary>Takes every prop out of the pool that was not in it from the start.</summary>
    public static void ResetPropPool()
    {
        // The map may be null, as after a change of language, so it is loaded before it is walked.
        GetPropsTable();
        foreach (var prop in GameData.propMap!.Values.Where(static prop => !prop.isDefault && prop.isInDropPool)) UpdateProp(prop.id, false);
    }

    /// <summary>
    /// Changes the table only; entries already held in GameData.auxiliaryBaseMap are not touched by
    /// this.
    /// </summary>
    public static void ResetAuxiliaryShow() => DbManager.GetInstance().ExecuteQuery("UPDATE auxiliary_templete SET isShowed = 0");

    public static void RemoveProperty(string key) => DbManager.GetInstance().Delete(Properties, ["key"], [key]);

    public static void RemoveAllProperty() => DbManager.GetInstance().DeleteFullTable(Properties);

    /// <summary>
    /// The invariant culture keeps the text independent of the player's system: 0.5 is stored as
    /// "0.5", never "0,5", and the getters read it the same way.
    /// </summary>
    public static void SetIntProperty(string key, int value) => SetStringProperty(key, value.ToString(CultureInfo.InvariantCulture));

    public static void SetFloatProperty(string key, float value) => SetStringProperty(key, value.ToString(CultureInfo.InvariantCulture));

    public static void SetBoolProperty(string key, bool value) => SetStringProperty(key, value ? "True" : "False");

    /// <summary>
    /// Updates the row of this key or inserts one if there is none. In play and outside a batch, a
    /// write that fails on a full disk is reported and given up, not thrown.
    /// </summary>
    public static void SetStringProperty(string key, string value) =>
        DbManager.GetInstance().UpdateInsertInto(Properties, ["key", "value"], [key, value], "key", key);

    /// <summary>
    /// The default stands in both for a missing key and for text that is no whole number: "7" gives
    /// 7, "0.5" gives the default.
    /// </summary>
    public static int GetIntProperty(string key, int defaultValue) =>
        int.TryParse(Find(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : defaultValue;

    public static float GetFloatProperty(string key, float defaultValue) =>
        float.TryParse(Find(key), NumberStyles.Float, CultureInfo.InvariantCulture, out float value) ? value : defaultValue;

    public static bool GetBoolProperty(string key, bool defaultValue) => bool.TryParse(Find(key), out bool value) ? value : defaultValue;

    /// <summary>
    /// Nothing is parsed here, so stored text comes back whatever setter wrote it: true reads as
    /// "True".
    /// </summary>
    public static string GetStringProperty(string key, string defaultValue) => Find(key) ?? defaultValue;

    private static string? Find(string key)
    {
        // Null tells the getters that the key has no row; TryParse takes null as a failure, which
        // leads to their default.
        var reader = DbManager.GetInstance().SelectWhere(Properties, ["*"], ["key"], ["="], [key]);
        return reader.Read() ? reader.Text("value") : null;
    }
}
