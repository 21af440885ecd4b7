namespace Gorvath;

public sealed partial class HeroAttrClone
{
    /// <summary>Makes the hero what the row says.</summary>
    public void SetToHero(Hero hero)
    {
        SetToBaseAttr();
        CommonUtils.CopyFields(hero, this);
        (hero.enhanceAttr, hero.debuffAttr) = (new BaseAttribute(), new BaseAttribute()); // also blocks of stats, but not the row's
        hero.baseAttr.extAttr.criticalAtkRate = criticalRate;
    }
}
