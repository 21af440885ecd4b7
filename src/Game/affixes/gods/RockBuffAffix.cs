/*
 * Passes a fixed 10, with the given sign, for both hp and armor, and leaves Amount unused.
 */
namespace Gorvath;

/// <summary>More life and armor.</summary>
public sealed class RockBuffAffix : GodAffixBase
{
    private const int Tough = 10;

    protected override void Apply(int sign) => Enhance(new() { hp = sign * Tough, extAttr = { armor = sign * Tough } });
}
