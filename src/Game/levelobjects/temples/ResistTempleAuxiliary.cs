/*
 * Gives the hero a ResistAllAffix, sized by the stone's grade.
 */
namespace Gorvath;

public sealed class ResistTempleAuxiliary : StatTempleBase<ResistAllAffix>
{
    protected override (float Gold, float Silver, float Copper) Gifts => (0.15f, 0.1f, 0.05f);
}
