/*
 * Ties a cell's mark to eMonsterMark, whose text PropMark shows.
 */
namespace Gorvath;

public sealed class MonsterMark() : PropMark(PropType.eMonsterMark);
