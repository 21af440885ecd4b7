namespace Gorvath;

public sealed partial class HeroAttrClone
{
    /// <summary>Makes the hero what the row says.</summary>
    public void SetToHero(Hero hero)
    {
        SetToBaseAttr();
        CommonUtils.CopyFields(hero, this);
        (hero.enhanceAttr, hero.debuffAttr) = (new BaseAttribute(), new BaseAttribute()); // the row has these two as well, empty, and the hero needs his own
        hero.baseAttr.extAttr.criticalAtkRate = criticalRate;
    }
}
