/*
 * Hands the covers that hide monsters to the help display, the same ones whichever cell was aimed
 * at.
 */
using System.Numerics;

namespace Gorvath;

/// <summary>Shows where monsters hide.</summary>
public sealed class MonsterMarkSkill : CellPropSkill
{
    public MonsterMarkSkill() : base("monster_mark") => isTargetGrid = true;

    protected override bool IsOfUse(Hero hero) => HelpBehavior.IsAnyUnmarked(MaskGridBindType.eMonster);

    protected override void Work(Vector2 cell) => HelpBehavior.GetInstance()?.ShowMonsters(Search(MaskGridBindType.eMonster));
}
