/*
 * Maps rows of auxiliary_templete and hands them out keyed by kind with their texts translated; a
 * row can also write its own read flag back.
 */
namespace Gorvath;

[DBTableAttr("auxiliary_templete")]
public sealed class AuxiliaryAttribute : DbObjectBase<AuxiliaryAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("type")] public AuxiliaryType type;
    [DBFieldAttr("name")] public string name = "";
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("effect_val")] public float effectVal;

    /// <summary>The most on one floor.</summary>
    [DBFieldAttr("appear_nums")] public int appearNums;

    /// <summary>The player has read what it does.</summary>
    [DBFieldAttr("isShowed")] public bool isShowed;

    /// <summary>
    /// One row per type is required, since ToDictionary throws on a repeated key; a null result
    /// gives an empty map.
    /// </summary>
    public static Dictionary<AuxiliaryType, AuxiliaryAttribute> GetAuxiliaryMap() =>
        (GetAllDataFromDb() ?? []).ToDictionary(static row => row.type, static row => row.Translated());

    public void Change2Showed(bool state)
    {
        isShowed = state;
        // Passes isShowed alone, which keeps the translated name and detail out of the write.
        UpdateDataToDb([GetCoupleItem(this, nameof(isShowed))!]);
    }

    private AuxiliaryAttribute Translated()
    {
        name = Translate(name);
        detail = Translate(detail);
        return this;
    }
}
