/*
 * Raises expRate, a rate and not an amount of experience.
 */
namespace Gorvath;

public sealed class ExpAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.extAttr.expRate = val;
}
