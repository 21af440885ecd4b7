/*
 * Freezes in two steps. DoWork shows the ice at once and starts Freeze on the hero, which waits
 * and then sets one shared frost status on each living monster that suits. Without a hero as
 * owner, only the show takes place.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>All monsters in sight freeze for some rounds.</summary>
public sealed class IceCrystalSkill : SightPropSkill
{
    /// <summary>
    /// Used for both the ice on the people and the wait in Freeze, which keeps them in step.
    /// </summary>
    private const float Delay = 0.5f;
    private static readonly HeroFrostSkill root = SkillBase.MakeStatus<HeroFrostSkill>(null, 0);

    public override bool DoWork()
    {
        bool isDone = base.DoWork();
        SkillFxManager.ShowScreenIceFx();
        // IsShown is asked of all four kinds, as the whole pattern is tested before the &&.
        var people = GameData.GetLayerByName(BoardLayer.Things)?.All<GridBase>()
            .Where(static one => one is EventNpc or ShopGrid or Tattooist or CleanerNpc && one.Owner.IsShown);
        foreach (var person in people?.ToArray() ?? []) person.Owner.AddNode("ice").Add(new IceNPCDelayFunction { delay = Delay });
        if (owner is Hero hero) hero.Undertake(Freeze(hero, (int)attr!.effectVal));
        return isDone;
    }

    protected override bool Suits(Monster monster) => !monster.IsHasBuffState(ActorBuffState.eAllImmune);

    protected override bool Feels(Monster monster) => Suits(monster) && !HeroHoldSkill.IsHeld(monster, (int)attr!.effectVal);

    /// <summary>Whoever is there when the cold arrives.</summary>
    protected override void Work(Monster monster) { }

    private IEnumerator<Wait> Freeze(Actor hero, int rounds)
    {
        yield return Wait.Seconds(Delay);
        root.SetOwner(hero);
        root.SetSkillAttr(new SkillBaseAttribute { skillName = nameof(IceCrystalSkill), round = rounds });
        // Looked up only after the wait, so a monster that died meanwhile is left out.
        foreach (var monster in GameData.GetAvailableMonsterList().Where(one => one.state != ActorState.eDied && Suits(one))) root.SetTarget(monster);
    }
}
