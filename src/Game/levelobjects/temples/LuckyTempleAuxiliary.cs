/*
 * Gives the hero an MFAffix, stronger for a better stone.
 */
namespace Gorvath;

public sealed class LuckyTempleAuxiliary : StatTempleBase<MFAffix>
{
    protected override (float Gold, float Silver, float Copper) Gifts => (60, 40, 20);
}
