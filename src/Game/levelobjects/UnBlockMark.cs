/*
 * Ties a cell's mark to eUnblock, whose text PropMark shows.
 */
namespace Gorvath;

public sealed class UnBlockMark() : PropMark(PropType.eUnblock);
