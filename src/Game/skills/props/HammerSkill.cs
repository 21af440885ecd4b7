/*
 * Hands a stun status, the prop's attributes, the owner and the monster to the flying hammer
 * effect, and does nothing to the monster itself.
 */
namespace Gorvath;

/// <summary>Stuns whom it hits, for some rounds.</summary>
public sealed class HammerSkill : TargetPropSkill
{
    /// <summary>
    /// One status serves all hammers, so a change to it shows in each throw.
    /// </summary>
    private static readonly HeroStunSkill root = SkillBase.MakeStatus<HeroStunSkill>(null, 0);

    public HammerSkill() => isTargetActive = false;

    /// <summary>It is heard when it lands.</summary>
    protected override bool HasCompany => false;

    protected override bool Suits(Monster monster) => !monster.IsHasBuffState(ActorBuffState.eAllImmune);

    protected override bool StillSuits(Monster monster) => Suits(monster);

    protected override bool Feels(Monster monster) => !HeroHoldSkill.IsHeld(monster, (int)attr!.effectVal);

    protected override void Work(Monster monster) => SkillFxManager.ShowPropHammerFlyFx(root, attr!, owner, monster);
}
