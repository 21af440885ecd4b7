using Gorvath.Engine;

namespace Gorvath;

/// <summary>The first one in reach that hides a monster.</summary>
public sealed class CallerAffix : FindAffixBase
{
    protected override bool IsWanted(MaskGrid cover) => cover.bindType == MaskGridBindType.eMonster && cover.bindObject.Exists();
}
