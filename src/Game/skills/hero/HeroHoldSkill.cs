namespace Gorvath;

/// <summary>Holds a monster still, and shows by what. Several can hold one: each takes only its own picture along.</summary>
public abstract class HeroHoldSkill : MultiTargetsSkillBase
{
    private readonly ActorDebuffState look;

    protected HeroHoldSkill(ActorDebuffState look) => (this.look, buffType, isClearByLevel) = (look, BuffType.eDebuff, true);

    /// <summary>Somebody holds it for as many rounds already.</summary>
    public static bool IsHeld(Actor one, int rounds) => one.autoworkList.OfType<HeroHoldSkill>().Any(hold => hold.currentRound >= rounds);

    public override bool Init()
    {
        if (!base.Init()) return false;
        target.AddDebuffState(ActorDebuffState.eStun, false);
        target.SetDeBufferEffect(true, look);
        isUsed = Round.IsOver; // what is left of a round does not count
        return true;
    }

    public override bool DoWork() => base.DoWork() && (isUsed = true);

    public override void EndWork()
    {
        if (IsLast<HeroHoldSkill>(static _ => true)) target.RemoveDebuffState(ActorDebuffState.eStun);
        if (IsLast<HeroHoldSkill>(other => other.look == look)) target.SetDeBufferEffect(false, look);
    }

    protected override bool IsOfUseOn(Actor actor) => !IsHeld(actor, attr.round);
}
