using Gorvath.Engine;

namespace Gorvath;

// The end of a round.
public sealed partial class Hero
{
    /// <summary>The monsters are done: the round's work runs as soon as nothing is pending.</summary>
    public static void ClearRoundArgsStart()
    {
        HelpBehavior.GetInstance()?.StopRoundEndTimer();
        if (GetCurHero() is { state: not ActorState.eDied } hero) hero.Run(hero.ClearRoundArgs());
        else isRoundCompleted = true;
    }

    /// <summary>Nobody is about to strike him any more.</summary>
    public override void CheckRoundEnd(bool isForce)
    {
        if (attackActorCount <= 0 && MonsterBase.isRoundCompleted) isRoundCompleted = true;
    }

    private IEnumerator<Wait> ClearRoundArgs()
    {
        while (!isRoundCompleted || !MonsterBase.isRoundCompleted) yield return Wait.Frame;
        GameData.AutoWork();
        GameData.EventWork();
        foreach (var monster in GameData.visiableMonsterList.Where(static one => one.state != ActorState.eDied).ToArray()) Forget(monster);
        Forget(this);
    }

    private static void Forget(Actor actor)
    {
        actor.ClearBeAttackActor();
        actor.ClearAttackActor();
    }
}
