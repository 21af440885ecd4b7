/*
 * Hands the traps that Search finds to HelpBehavior for showing, and counts as useful only while
 * some trap is unmarked.
 */
using System.Numerics;

namespace Gorvath;

/// <summary>Shows where traps wait.</summary>
public sealed class TrapMarkSkill : CellPropSkill
{
    public TrapMarkSkill() : base("trap_mark") => isTargetGrid = true;

    protected override bool IsOfUse(Hero hero) => HelpBehavior.IsAnyUnmarked(MaskGridBindType.eTrap);

    protected override void Work(Vector2 cell) => HelpBehavior.GetInstance()?.ShowTraps(Search(MaskGridBindType.eTrap));
}
