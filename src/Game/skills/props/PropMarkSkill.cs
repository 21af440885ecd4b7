/*
 * Picks one random cover among those that hide a prop, turns it over and shows the effect there.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Uncovers a prop that lies somewhere.</summary>
public sealed class PropMarkSkill : PropSkillBase
{
    public PropMarkSkill() => isTargetAll = true;

    public override bool DoWork()
    {
        var covers = Search(MaskGridBindType.eProp);
        // Search has already told the player, and the use still counts as done, so EndWork runs.
        if (covers.Count == 0) return true;
        var found = Chance.Rules.Pick(covers);
        found.ForceTurnOver(false);
        SkillFxManager.ShowPropMarkFx(found.Owner.Position);
        return true;
    }

    protected override bool IsOfUse(Hero hero) => GridWork.GetGridListByBindType(MaskGridBindType.eProp).Count > 0;
}
