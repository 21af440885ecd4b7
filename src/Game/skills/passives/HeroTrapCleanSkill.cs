using Gorvath.Engine;

namespace Gorvath;

/// <summary>One trap less on each floor, as soon as the player has seen it.</summary>
public sealed class HeroTrapCleanSkill : LevelLoadAffixBase
{
    private const float Look = 0.5f;

    public HeroTrapCleanSkill() => isTargetSelf = true;

    public override bool IsForFloor => true;

    public override bool AutoWork()
    {
        target.OrNone()?.Run(CleanLater(isAgain: !GameData.isNewGame));
        return true;
    }

    private static IEnumerator<Wait> CleanLater(bool isAgain)
    {
        yield return Wait.Seconds(Look);
        TrapCleanSkill.CleanTraps(1, isCounted: !isAgain);
    }
}
