/*
 * Raises armor by a rate, not by points; the fraction is kept.
 */
namespace Gorvath;

public sealed class ArmorRateAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.extAttr.armorRate = val;
}
