/*
 * Gives the hero an HpAffix whose strength follows the stone's grade.
 */
namespace Gorvath;

public sealed class LifeTempleAuxiliary : StatTempleBase<HpAffix>
{
    protected override (float Gold, float Silver, float Copper) Gifts => (30, 20, 10);
}
