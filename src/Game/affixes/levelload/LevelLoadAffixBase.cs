namespace Gorvath;

/// <summary>Runs shortly after a floor was entered, except the restored one of a continued run.</summary>
public abstract class LevelLoadAffixBase : AffixSkillBase
{
    protected LevelLoadAffixBase() => usageType = AffixUsageType.eLevelLoad;

    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        GameData.levelAutoWorkList.Add(this);
    }

    public override void UnInit() => GameData.levelAutoWorkList.Remove(this);
}
