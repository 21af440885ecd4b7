/*
 * Restores the hero's armor through the single use of AuxiliaryBase; at full armor, IsOfUse
 * reports that it would be wasted.
 */
namespace Gorvath;

public sealed class ArmorMender : AuxiliaryBase
{
    protected override bool IsOfUse(Hero hero) => hero.curArmor < hero.maxArmor;

    protected override void Work(Hero hero)
    {
        hero.RestoreAllArmor();
        CommonTooltip.Instance?.ShowToast(Localization.Get("at_armor_repaired"), 3, false);
        AudioManager.GetInstance()?.PlayFuranceSucceed();
    }
}
