/*
 * Binds MArmorSunderSkill to MonsterSharedSkill, which casts it after a blow.
 */
namespace Gorvath;

public sealed class MonsterArmorSunderSkill : MonsterSharedSkill<MArmorSunderSkill>;
