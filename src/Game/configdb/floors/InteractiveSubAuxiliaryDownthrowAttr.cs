/*
 * Binds the shared auxiliary pool columns to the downthrow table.
 */
namespace Gorvath;

[DBTableAttr("interactive_sub_auxiliary_pool_templete_downthrow")]
public sealed class InteractiveSubAuxiliaryDownthrowAttr : InteractiveSubAuxiliaryAttribute;
