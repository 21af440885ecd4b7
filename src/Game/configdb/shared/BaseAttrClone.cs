namespace Gorvath;

/// <summary>The columns that rows of heroes, monsters and bosses share.</summary>
public abstract class BaseAttrClone<T> : DbObjectBase<T> where T : class, new()
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("name")] public string actorName = "";
    [DBFieldAttr("detail")] public string actorDetail = "";
    [DBFieldAttr("hit_rate")] public float hitRate;
    [DBFieldAttr("dodge_rate")] public float dodgeRate;
    [DBFieldAttr("blk_rate")] public float blkRate;
    [DBFieldAttr("critical_rate")] public float criticalRate;
    [DBFieldAttr("avatar")] public string avatarName = "";

    public int level = 1;
    public ActorAttribute baseAttr = new();
    public List<SkillBaseAttribute> skillList = [];

    /// <summary>Copies the row's stats into its own block.</summary>
    public void SetToBaseAttr() => CommonUtils.CopyFields(baseAttr, this);
}
