/*
 * Runs the base class's extra magical attack with the thunder element.
 */
namespace Gorvath;

public sealed class ElementalThunderAffix() : ElementalAffixBase(MagicType.eThunder);
