namespace Gorvath;

/// <summary>The first one in reach.</summary>
public sealed class Explorer : FindAffixBase
{
    protected override bool IsWanted(MaskGrid cover) => true;
}
