/*
 * Gives the hero an MpAffix, one point more per grade.
 */
namespace Gorvath;

public sealed class ManaTempleAuxiliary : StatTempleBase<MpAffix>
{
    protected override (float Gold, float Silver, float Copper) Gifts => (3, 2, 1);
}
