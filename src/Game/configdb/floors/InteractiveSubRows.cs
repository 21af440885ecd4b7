namespace Gorvath;

/// <summary>The kinds that the pools of a plan add, in one game mode.</summary>
public abstract class InteractiveSubRows<TRow, TKind> : DbObjectBase<TRow> where TRow : class, IInteractiveSubRow<TKind>, new()
{
    public static List<TKind>? GetTypeListByMainId(int mainId) => GetAtDifficulty("main_id", mainId)?.ConvertAll(static row => row.Kind);
}
