/*
 * Runs the base class's extra magical attack with the poison element.
 */
namespace Gorvath;

public sealed class ElementalPoisonAffix() : ElementalAffixBase(MagicType.ePoison);
