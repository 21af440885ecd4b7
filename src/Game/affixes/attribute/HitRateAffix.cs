/*
 * Raises the hit rate while held, with its fraction kept.
 */
namespace Gorvath;

public sealed class HitRateAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.extAttr.hitRate = val;
}
