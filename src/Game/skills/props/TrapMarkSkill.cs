using System.Numerics;

namespace Gorvath;

/// <summary>Shows where traps wait.</summary>
public sealed class TrapMarkSkill : CellPropSkill
{
    public TrapMarkSkill() : base("trap_mark") => isTargetGrid = true;

    protected override void Work(Vector2 cell) => HelpBehavior.GetInstance()?.ShowTraps(GridWork.GetGridListByBindType(MaskGridBindType.eTrap));
}
