/*
 * Binds the shared floor plan to the interactive_templete_downthrow table.
 */
namespace Gorvath;

[DBTableAttr("interactive_templete_downthrow")]
public sealed class InteractiveDownthrowAttr : InteractiveAttribute;
