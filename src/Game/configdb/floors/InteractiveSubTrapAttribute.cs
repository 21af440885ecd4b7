/*
 * Holds the columns shared by the trap pool tables and exposes the type as Kind for
 * InteractiveSubRows.
 */
namespace Gorvath;

public abstract class InteractiveSubTrapAttribute : Clonable, IInteractiveSubRow<TrapType>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("main_id")] public int mainId;
    [DBFieldAttr("type")] public TrapType type;

    TrapType IInteractiveSubRow<TrapType>.Kind => type;
}
