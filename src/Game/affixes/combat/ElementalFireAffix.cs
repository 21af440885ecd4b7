/*
 * Runs the base class's extra magical attack with the fire element.
 */
namespace Gorvath;

public sealed class ElementalFireAffix() : ElementalAffixBase(MagicType.eFire);
