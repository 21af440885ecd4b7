/*
 * Binds the shared trap pool columns to the downthrow table.
 */
namespace Gorvath;

[DBTableAttr("interactive_sub_trap_pool_templete_downthrow")]
public sealed class InteractiveSubTrapDownthrowAttr : InteractiveSubTrapAttribute;
