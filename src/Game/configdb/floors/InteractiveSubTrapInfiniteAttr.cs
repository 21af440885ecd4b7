/*
 * Binds the shared trap pool columns to the infinite table.
 */
namespace Gorvath;

[DBTableAttr("interactive_sub_trap_pool_templete_infinite")]
public sealed class InteractiveSubTrapInfiniteAttr : InteractiveSubTrapAttribute;
