namespace Gorvath;

/// <summary>What a hero has for the whole run: given once, and taken back once.</summary>
public abstract class HeroGiftSkillBase : AttributeAffixBase
{
    public override bool Init()
    {
        if (!isUsed) Apply(1);
        return isUsed = true;
    }

    public override void UnInit()
    {
        base.UnInit();
        if (isUsed) Apply(-1);
        isUsed = false;
    }

    /// <param name="sign">1 when it begins, -1 when it ends.</param>
    protected abstract void Apply(int sign);
}
