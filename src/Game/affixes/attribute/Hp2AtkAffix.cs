namespace Gorvath;

/// <summary>A monster that strikes for as many hit points as the hero had when it came.</summary>
public sealed class Hp2AtkAffix() : StateAffix(ActorBuffState.eEliteHp2Atk)
{
    public override bool Init()
    {
        if (Hero.GetCurHero() is not { } hero || owner is not MonsterBase monster) return true;
        affectVal = hero.Hp - monster.GetDamgeVal();
        return base.Init();
    }

    public override void SetEffect(float val) => Give(new BaseExtAttribute { dmgExtra = (int)val });
}
