/*
 * Disarms up to a given number of randomly picked trap covers and turns them over. DoWork uses
 * Search only to learn whether there is a trap, then hands the number from the skill's attribute
 * to CleanTraps, which draws from GridWork's list of trap covers.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Makes some traps harmless and uncovers them.</summary>
public sealed class TrapCleanSkill : PropSkillBase
{
    public TrapCleanSkill() => isTargetAll = true;

    public static void CleanTraps(int count, bool isCounted = true)
    {
        var covers = GridWork.GetGridListByBindType(MaskGridBindType.eTrap);
        // Ends at whichever runs out first: with a count of 5 and 3 covers, 3 are turned. Removing
        // the pick keeps it from being drawn twice.
        for (; count > 0 && covers.Count > 0; count--)
        {
            var cover = Chance.Rules.Pick(covers);
            covers.Remove(cover);
            var trap = cover.bindObject.OrNone()?.Get<TrapBase>();
            // Must come before the cover turns, so that the trap is already disarmed when it is
            // uncovered.
            if (trap != null) (trap.TrapEffective, trap.IsCounted) = (false, isCounted);
            cover.ForceTurnOver(false);
            trap?.OpenAround();
        }
    }

    public override bool DoWork()
    {
        if (Search(MaskGridBindType.eTrap).Count > 0) CleanTraps((int)attr!.effectVal);
        return true;
    }

    protected override bool IsOfUse(Hero hero) => GridWork.GetGridListByBindType(MaskGridBindType.eTrap).Count > 0;
}
