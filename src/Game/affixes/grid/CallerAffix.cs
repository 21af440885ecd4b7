using Gorvath.Engine;

namespace Gorvath;

/// <summary>A monster that, when it is found, opens the first cover in reach that hides another one.</summary>
public sealed class CallerAffix : FindAffixBase
{
    protected override bool IsWanted(MaskGrid cover) => cover.bindType == MaskGridBindType.eMonster && cover.bindObject.Exists();
}
