/*
 * Raises armor by whole points: 5.8 gives 5, and later takes 5.
 */
namespace Gorvath;

public sealed class ArmorAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.extAttr.armor = (int)val;
}
