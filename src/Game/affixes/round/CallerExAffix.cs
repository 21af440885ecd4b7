using Gorvath.Engine;

namespace Gorvath;

/// <summary>A monster that opens a cover each round, and one when it comes.</summary>
public sealed class CallerExAffix : RoundAffixBase
{
    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        AutoWork();
    }

    public override bool AutoWork()
    {
        var covers = GridWork.GetUnblockGridList();
        if (covers.Count > 0) Chance.Rules.Pick(covers).ForceTurnOver(true);
        return true;
    }
}
