/*
 * Raises the blow by a share: 0.5 makes it half as strong again.
 */
namespace Gorvath;

public sealed class AttackRateAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.extAttr.atkRate = val;
}
