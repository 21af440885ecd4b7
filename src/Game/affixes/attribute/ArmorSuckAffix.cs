namespace Gorvath;

/// <summary>A monster that turns all of the hero's armor into damage of its own. He never gets it back.</summary>
public sealed class ArmorSuckAffix : AttributeAffixBase
{
    public override bool Init()
    {
        if (Hero.GetCurHero() is not { curArmor: > 0 } hero) return true;
        affectVal = hero.curArmor;
        hero.LoseArmor(hero.curArmor);
        return base.Init();
    }

    public override void SetEffect(float val)
    {
        Give(new BaseExtAttribute { dmgExtra = (int)val });
        if (val > 0) target.AddBuffState(ActorBuffState.eAtkUp);
        else target.RemoveBuffState(ActorBuffState.eAtkUp);
    }
}
