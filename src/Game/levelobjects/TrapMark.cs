/*
 * Ties a cell's mark to eTrapMark, whose text PropMark shows.
 */
namespace Gorvath;

public sealed class TrapMark() : PropMark(PropType.eTrapMark);
