/*
 * Raises the critical rate, fraction kept, and lowers it again at the end.
 */
namespace Gorvath;

public sealed class CriticalAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.extAttr.criticalAtkRate = val;
}
