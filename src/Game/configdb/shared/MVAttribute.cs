namespace Gorvath;

/// <summary>How likely a copper, a silver, a gold stone or none drops.</summary>
[DBTableAttr("mv_templete")]
public sealed class MVAttribute : DbObjectBase<MVAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("mv_copper_drop_base")] public int mvCopperDropBase;
    [DBFieldAttr("mv_sliver_drop_base")] public int mvSliverDropBase;
    [DBFieldAttr("mv_gold_drop_base")] public int mvGoldDropBase;
    [DBFieldAttr("mv_nodrop_base")] public int mvNodropBase;

    public static MVAttribute? GetById(int id) => GetDataById(id);
}
