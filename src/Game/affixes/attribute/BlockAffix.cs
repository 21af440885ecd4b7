/*
 * Raises the block rate while held; the negative value undoes it.
 */
namespace Gorvath;

public sealed class BlockAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.extAttr.blkRate = val;
}
