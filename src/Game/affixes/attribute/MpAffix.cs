/*
 * Raises mana by whole points, not by a share of it.
 */
namespace Gorvath;

public sealed class MpAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.magic = (int)val;
}
