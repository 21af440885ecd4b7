namespace Gorvath;

/// <summary>Names a fixed label of the game.</summary>
[DBTableAttr("localization")]
public sealed class LocalizationAttribute : DbObjectBase<LocalizationAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("type")] public LocalizationType type;
    [DBFieldAttr("field")] public string field = "";
}
