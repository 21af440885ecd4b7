/*
 * Raises dex by whole points, so a value below 1 does nothing.
 */
namespace Gorvath;

public sealed class DexAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.dex = (int)val;
}
