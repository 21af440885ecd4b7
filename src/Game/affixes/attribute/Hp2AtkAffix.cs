namespace Gorvath;

/// <summary>A monster that strikes for as many hit points as the hero had when it came.</summary>
public sealed class Hp2AtkAffix : AttributeAffixBase
{
    private int given;

    public override bool Init()
    {
        if (isUsed || Hero.GetCurHero() is not { } hero || owner is not MonsterBase monster) return true;
        isUsed = true;
        given = hero.Hp - monster.GetDamgeVal();
        Give(new BaseExtAttribute { dmgExtra = given });
        monster.AddBuffState(ActorBuffState.eEliteHp2Atk);
        return true;
    }

    public override void UnInit()
    {
        base.UnInit();
        Give(new BaseExtAttribute { dmgExtra = -given });
        given = 0;
        owner.RemoveBuffState(ActorBuffState.eEliteHp2Atk);
    }

    public override void Forget(MonsterBase monster) => given = 0;
}
