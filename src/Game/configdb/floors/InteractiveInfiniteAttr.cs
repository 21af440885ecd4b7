/*
 * Maps rows of the infinite-mode plan table onto the shared InteractiveAttribute fields.
 */
namespace Gorvath;

[DBTableAttr("interactive_templete_infinite")]
public sealed class InteractiveInfiniteAttr : InteractiveAttribute;
