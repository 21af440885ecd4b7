namespace Gorvath;

/// <summary>A monster that turns all of the hero's armor into damage of its own. He never gets it back.</summary>
public sealed class ArmorSuckAffix : AttributeAffixBase
{
    private int armor;

    public override bool Init()
    {
        if (isUsed || Hero.GetCurHero() is not { curArmor: > 0 } hero) return true;
        isUsed = true;
        armor = hero.curArmor;
        hero.LoseArmor(armor);
        Give(new BaseExtAttribute { dmgExtra = armor });
        target.AddBuffState(ActorBuffState.eAtkUp);
        return true;
    }

    public override void UnInit()
    {
        base.UnInit();
        if (armor > 0) target.RemoveBuffState(ActorBuffState.eAtkUp);
        Give(new BaseExtAttribute { dmgExtra = -armor });
        armor = 0;
    }

    public override void Forget(MonsterBase monster) => armor = 0;
}
