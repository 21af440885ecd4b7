/*
 * Takes its whole behaviour from BottleAffixBase and only adds a type of its own.
 */
namespace Gorvath;

public sealed class MagicBltAffix : BottleAffixBase;
