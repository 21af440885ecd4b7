namespace Gorvath;

/// <summary>One more kind that a plan may place.</summary>
public abstract class InteractiveSubTrapAttribute : Clonable
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("main_id")] public int mainId;
    [DBFieldAttr("type")] public TrapType type;
}
