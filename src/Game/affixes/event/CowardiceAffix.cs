namespace Gorvath;

/// <summary>A monster that grows weaker whenever another one dies.</summary>
public sealed class CowardiceAffix : EventAffixBase
{
    private const float Fear = 0.1f;

    /// <summary>The deaths of the run that it has heard of.</summary>
    private int preCount;

    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        preCount = GameData.killedMonsterCount;
    }

    public override bool AutoWork()
    {
        if (!base.AutoWork() || isSuspend) return false;
        if (GameData.killedMonsterCount <= preCount) return true;
        preCount = GameData.killedMonsterCount;
        owner.LoseHpEx(Fear, 1);
        owner.AttrMaxEnhance(new BaseAttribute { extAttr = { atkRate = -Fear } }, true);
        owner.AddDebuffState(ActorDebuffState.eAtkDown, true);
        return true;
    }
}
