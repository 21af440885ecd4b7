/*
 * Marks each monster it works on with eAtkDown and lowers its attack rate by 0.5, with a curse
 * shown at its place.
 */
namespace Gorvath;

/// <summary>Halves the attack of all monsters in sight.</summary>
public sealed class AllMonsterAtkDownSkill : SightPropSkill
{
    public AllMonsterAtkDownSkill() => bossRefusal = "";

    protected override bool Suits(Monster monster) => base.Suits(monster) && !monster.IsHasBuffState(ActorBuffState.eAllImmune);

    /// <summary>
    /// A monster that does 1 damage still suits, but does not count as one that feels it.
    /// </summary>
    protected override bool Feels(Monster monster) => Suits(monster) && monster.GetDamgeVal() > 1;

    protected override void Work(Monster monster)
    {
        monster.AddDebuffState(ActorDebuffState.eAtkDown, true);
        monster.AttrMaxEnhance(new BaseAttribute { extAttr = new BaseExtAttribute { atkRate = -0.5f } }, true);
        monster.SetDomainEffect(false);
        SkillFxManager.ShowCurseHead(monster.Owner.Position);
    }
}
