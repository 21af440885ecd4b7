namespace Gorvath;

/// <summary>A monster that turns all of the hero's armor into damage of its own. It gives nothing back.</summary>
public sealed class ArmorSuckAffix : AttributeAffixBase
{
    public override bool Init()
    {
        if (isUsed || Hero.GetCurHero() is not { curArmor: > 0 } hero) return true;
        isUsed = true;
        int armor = hero.curArmor;
        hero.LoseArmor(armor);
        Give(new BaseExtAttribute { dmgExtra = armor });
        target.AddBuffState(ActorBuffState.eAtkUp);
        return true;
    }
}
