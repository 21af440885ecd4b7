/*
 * Puts the eDmg2Hp state and its icon on the target in Apply, and takes both away in EndWork.
 */
namespace Gorvath;

/// <summary>Blows on the hero heal him.</summary>
public sealed class HeroDmg2HpSkill : HeroSelfSkill
{
    public HeroDmg2HpSkill() => worksAtOnce = true;

    public override void EndWork()
    {
        target.RemoveBuffState(ActorBuffState.eDmg2Hp);
        ShowIcon(ActorBuffState.eDmg2Hp, 0);
    }

    protected override void Apply()
    {
        target.AddBuffState(ActorBuffState.eDmg2Hp);
        ShowIcon(ActorBuffState.eDmg2Hp, 1);
    }
}
