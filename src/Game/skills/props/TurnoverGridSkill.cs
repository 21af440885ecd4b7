/*
 * Forces the targeted cover open and plays the shovel effect at its place.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Digs up any cover, held shut or not.</summary>
public sealed class TurnoverGridSkill : PropSkillBase
{
    public TurnoverGridSkill() => isTargetForgeGrid = true;

    public override bool DoWork()
    {
        // Without a cover as target nothing happens, yet the skill still reports true.
        if (gridTarget.OrNone() is not MaskGrid cover) return true;
        cover.ForceTurnOver(false);
        SkillFxManager.ShowGraveShovel(cover.Owner.Position);
        return true;
    }
}
