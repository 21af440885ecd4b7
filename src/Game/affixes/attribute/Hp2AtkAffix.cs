namespace Gorvath;

/// <summary>A monster that strikes for as many hit points as the hero had when it came.</summary>
public sealed class Hp2AtkAffix : AttributeAffixBase
{
    public override bool Init()
    {
        if (isUsed || Hero.GetCurHero() is not { } hero || owner is not MonsterBase monster) return true;
        isUsed = true;
        Give(new BaseExtAttribute { dmgExtra = hero.Hp - monster.GetDamgeVal() });
        monster.AddBuffState(ActorBuffState.eEliteHp2Atk);
        return true;
    }
}
