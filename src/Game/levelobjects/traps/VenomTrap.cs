/*
 * Puts a poison skill on the hero, unless IsRefused, which TrapBase.OnStarted asks before Strike,
 * finds him immune.
 */
namespace Gorvath;

/// <summary>Poison, on top of what the hero has already.</summary>
public sealed class VenomTrap : TrapBase
{
    private static readonly SkillBaseAttribute Dose = new() { round = 3, val = 2 };

    /// <summary>
    /// One of these buffs is enough. The trap may have opened and been counted by then; only strike
    /// and fading are skipped.
    /// </summary>
    protected override bool IsRefused(Hero hero) =>
        hero.IsHasBuffState(ActorBuffState.eAllImmune)
        || hero.IsHasBuffState(ActorBuffState.ePoisonImmune)
        || hero.IsHasBuffState(ActorBuffState.eDebuffAntiByProp);

    protected override void Strike(Hero hero)
    {
        var poison = MonsterSkillImpBase.AddInst<MPosionSkill>(MonsterActiveSkillType.ePoison);
        poison.SetSprite(trapSprite.SpriteName);
        poison.SetSkillAttr(Dose);
        poison.SetOwner(null);
        poison.SetTarget(hero);
        AudioManager.GetInstance()?.PlayVenomTrapSound();
    }
}
