/*
 * Trades the whole of MagicVal for armor, one for one.
 */
namespace Gorvath;

/// <summary>All souls become armor, for good.</summary>
public sealed class HeroArmorShieldSkill : HeroSelfSkill
{
    public override string Refusal => "at_not_enough_soul";

    public override bool CheckIsTrigger(Actor actor) => MagicBltUI.MagicVal >= 1;

    protected override void Apply()
    {
        // Kept before DecreaseVal lowers the value that the armor is measured by.
        int souls = MagicBltUI.MagicVal;
        MagicBltUI.DecreaseVal(souls);
        target.ForceRestoreArmor(souls);
    }
}
