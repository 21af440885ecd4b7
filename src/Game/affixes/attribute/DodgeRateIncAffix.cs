/*
 * Raises the dodge rate while held, with the fraction kept.
 */
namespace Gorvath;

public sealed class DodgeRateIncAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.extAttr.dodgeRate = val;
}
