/*
 * Counts rounds down, then kills the carrier and hurts the hero. AutoWork counts; Tick puts the
 * bomb into the static Ticking set or takes it out, redraws the fuse and calls Listen, which keeps
 * one sound going while the set has members. Suspension, stone and UnInit stop the ticking, and a
 * new floor empties the set.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A bomb: it counts its carrier's rounds, the first excepted, and takes the carrier along.</summary>
public sealed class ExplodeAffix : RoundAffixBase
{
    /// <summary>Bombs that tick. They share one sound.</summary>
    private static readonly HashSet<ExplodeAffix> Ticking = [];
    private static SoundSource? audio;
    private int countDown = 3;
    private SceneObject? fuse;

    /// <summary>
    /// A static constructor runs once, so the handler is attached once however many bombs are made.
    /// </summary>
    static ExplodeAffix() => GameData.onClearByLevel += Reset;

    public static int explodeCount => Ticking.Count;

    private bool IsAwake => !owner.IsHasDebuffState(ActorDebuffState.eSleep) && !owner.IsHasBehaviorState(ActorBehaviorState.eInActive);

    /// <summary>A new floor.</summary>
    public static void Reset()
    {
        Ticking.Clear();
        Listen();
    }

    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        actor.AddBuffState(ActorBuffState.eExplode);
        // The first AutoWork takes nothing off. With Amount 3 this starts at 4, and the fifth
        // counted call reaches 0.
        countDown = Amount + 1;
        Tick(true);
    }

    public override void UnInit()
    {
        base.UnInit();
        owner.RemoveBuffState(ActorBuffState.eExplode);
        Tick(false);
    }

    public override void Suspend()
    {
        base.Suspend();
        Tick(false);
    }

    public override void Resume()
    {
        base.Resume();
        Tick(true);
    }

    /// <summary>
    /// Stone stops sound and fuse but keeps countDown; the next counted round starts them again.
    /// </summary>
    public override void OnPetrochemicalDebuffSet() => Tick(false);

    public override bool AutoWork()
    {
        if (isUsed && !isSuspend && IsAwake)
        {
            countDown--;
            Tick(true); // it may have been stone
        }
        isUsed = true;
        // Redrawn because setting isUsed changes the number shown; a bomb whose fuse was taken
        // away stays without one.
        if (fuse != null) ShowFuse(true);
        if (countDown > 0) return true;
        (countDown, isUsed) = (Amount + 1, false); // if it gets up again, the fuse is a new one
        if (owner is MonsterBase monster) Explode(monster);
        return false;
    }

    private void Explode(MonsterBase monster)
    {
        if (Hero.GetCurHero() is { } hero)
        {
            int damage = (int)(monster.GetFinalDmg(EquipSlot.eMainHand) * affectVal);
            // Set before LoseHp, so that a death by this blow is put down to this monster.
            GameData.SetHeroDieByMonster(monster.AvatarName, monster);
            hero.LoseHp(damage);
            hero.PushShowInfo($"{damage}", Actor.Harm);
        }
        monster.ChangeState(ActorState.eDied, true);
        if (monster.monsterType == MonsterType.eScaryPumpkin) SkillFxManager.ShowBoom(monster.Owner.Position);
        else SkillFxManager.ShowNormalMonsterBomb(monster.Owner.Position);
        monster.Disappear();
    }

    private void Tick(bool isTicking)
    {
        // The set ignores a second Add, so calling this each round does not raise explodeCount.
        if (isTicking) Ticking.Add(this);
        else Ticking.Remove(this);
        ShowFuse(isTicking);
        Listen();
    }

    /// <summary>The rounds that are left, on the monster.</summary>
    private void ShowFuse(bool isShown)
    {
        fuse?.Destroy();
        // Before the first round one is added, as that round is free: a countDown of 4 shows 5,
        // then 4 once isUsed is set.
        fuse = isShown && owner is MonsterBase monster ? SkillFxManager.ShowFuse(monster, isUsed ? countDown : countDown + 1) : null;
    }

    private static void Listen()
    {
        if (Ticking.Count == 0)
        {
            audio.OrNone()?.Owner.Destroy();
            audio = null;
        }
        else if (!audio.Exists()) audio = AudioManager.GetInstance()?.PlayPinPom();
        if (audio.OrNone()?.Get<AudioEffect>() is { } effect) effect.pauseWhenGameOver = true;
    }
}
