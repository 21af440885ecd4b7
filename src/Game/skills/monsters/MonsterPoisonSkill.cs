/*
 * Binds MPosionSkill to MonsterSharedSkill, so monsters add to one poison.
 */
namespace Gorvath;

public sealed class MonsterPoisonSkill : MonsterSharedSkill<MPosionSkill>;
