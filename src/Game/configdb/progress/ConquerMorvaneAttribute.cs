/*
 * Lists the stones that each conquest needs; ConquerAttribute loads them into its mvList.
 */
namespace Gorvath;

/// <summary>A stone that a conquest needs.</summary>
[DBTableAttr("conquer_mv_templete")]
public sealed class ConquerMorvaneAttribute : DbObjectBase<ConquerMorvaneAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("conquer_id")] public int coquerId;
    [DBFieldAttr("mv_main_type")] public SceneStarType mainType;
    [DBFieldAttr("mv_sub_type")] public SceneStarSubType subType;

    /// <summary>
    /// Without rows the result is null, which mvList takes to mean that no stones are needed.
    /// </summary>
    public static List<ConquerMorvaneAttribute>? GetListByConquerId(int conquerId) => GetWhere("conquer_id", conquerId);
}
