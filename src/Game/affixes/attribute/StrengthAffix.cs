/*
 * Raises strength by whole points; the cast cuts the fraction both ways.
 */
namespace Gorvath;

public sealed class StrengthAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.strength = (int)val;
}
