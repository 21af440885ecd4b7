/*
 * Binds MBleedingSkill to MonsterSharedSkill, so that a blow can cause bleeding.
 */
namespace Gorvath;

public sealed class MonsterBleedingSkill : MonsterSharedSkill<MBleedingSkill>;
