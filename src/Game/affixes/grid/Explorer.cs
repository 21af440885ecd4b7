namespace Gorvath;

/// <summary>A monster that opens the first cover in reach when it is found.</summary>
public sealed class Explorer : FindAffixBase
{
    protected override bool IsWanted(MaskGrid cover) => true;
}
