/*
 * Binds MBurningingSkill to MonsterSharedSkill, so that a blow can cause burning.
 */
namespace Gorvath;

public sealed class MonsterBurningSkill : MonsterSharedSkill<MBurningingSkill>;
