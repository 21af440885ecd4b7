using Gorvath.Engine;

namespace Gorvath;

/// <summary>What a hero does on each new floor, as soon as the player has seen it.</summary>
public abstract class HeroFloorSkillBase : LevelLoadAffixBase
{
    private const float Look = 0.5f;

    protected HeroFloorSkillBase() => isTargetSelf = true;

    public override bool AutoWork()
    {
        if (target.Exists()) target.Run(WorkLater());
        return true;
    }

    protected abstract void Work();

    private IEnumerator<Wait> WorkLater()
    {
        yield return Wait.Seconds(Look);
        Work();
    }
}
