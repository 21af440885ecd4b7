/*
 * Binds MCurseSkill to MonsterSharedSkill; the shared effect counts the overlaps.
 */
namespace Gorvath;

public sealed class MonsterCurseSkill : MonsterSharedSkill<MCurseSkill>;
