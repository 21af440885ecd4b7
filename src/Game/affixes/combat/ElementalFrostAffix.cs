/*
 * Runs the base class's extra magical attack with the frost element.
 */
namespace Gorvath;

public sealed class ElementalFrostAffix() : ElementalAffixBase(MagicType.eFrost);
