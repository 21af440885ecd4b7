/*
 * Clicks up to attr.targetNum random covers, none when attr is null, drawing from a copy of the
 * list so that no cover is picked twice.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Each cell that the hero opens opens some more.</summary>
public sealed class GridRoundTwiceAffix : GridRoundAffixBase
{
    public override bool AutoWork()
    {
        if (targetGrid is null || isSuspend) return false;
        var covers = GameData.unblockGridList.ToList();
        for (int more = attr?.targetNum ?? 0; more > 0 && covers.Count > 0; more--)
        {
            var cover = Chance.Rules.Pick(covers);
            covers.Remove(cover);
            // A cover that is gone by now still uses up one of the picks.
            if (cover.Exists()) cover.TriggerClick();
        }
        return true;
    }
}
