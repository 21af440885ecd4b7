/*
 * Goes through the static MagicBltUI.IncHpBase, so nothing is written to the target here.
 */
namespace Gorvath;

/// <summary>Souls heal more.</summary>
public sealed class SoulHpAffix : GodAffixBase
{
    protected override void Apply(int sign) => MagicBltUI.IncHpBase(sign * Amount);
}
