/*
 * Raises life by a share: 0.25 turns 100 points into 125.
 */
namespace Gorvath;

public sealed class HpRateAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.extAttr.hpRate = val;
}
