namespace Gorvath;

/// <summary>Runs shortly after a floor was entered. A run that goes on has had it there already.</summary>
public abstract class LevelLoadAffixBase : AffixSkillBase
{
    protected LevelLoadAffixBase() => usageType = AffixUsageType.eLevelLoad;

    /// <summary>It is done to the floor, and not to the hero: one that is laid out anew needs it again.</summary>
    public virtual bool IsForFloor => false;

    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        GameData.levelAutoWorkList.Add(this);
    }

    public override void UnInit() => GameData.levelAutoWorkList.Remove(this);
}
