/*
 * Binds the shared auxiliary pool columns to the infinite table.
 */
namespace Gorvath;

[DBTableAttr("interactive_sub_auxiliary_pool_templete_infinite")]
public sealed class InteractiveSubAuxiliaryInfiniteAttr : InteractiveSubAuxiliaryAttribute;
