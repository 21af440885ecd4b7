/*
 * Hides every active blood vial on the covers layer and shows the coin effect for each; the
 * trigger check refuses when there is none.
 */
namespace Gorvath;

/// <summary>All blood vials in sight become money.</summary>
public sealed class Life2CoinSkill : PropSkillBase
{
    public Life2CoinSkill() => isTargetAll = true;

    private static BloodItem[] Vials => GameData.GetLayerByName(BoardLayer.Covers)?.All<BloodItem>().Where(static vial => vial.Owner.IsActive).ToArray() ?? [];

    public override bool CheckIsTrigger(ref string tips)
    {
        if (!base.CheckIsTrigger(ref tips)) return false;
        if (Vials.Length > 0) return true;
        tips = Localization.Get("at_no_available_blood_item");
        return false;
    }

    public override bool DoWork()
    {
        // Vials searches the board anew at each read and skips hidden ones, so one array has to
        // serve both the loop and the count at the end.
        var vials = Vials;
        foreach (var vial in vials)
        {
            vial.Owner.SetActive(false);
            SkillFxManager.ShowHeart2CoinFx(vial);
        }
        return vials.Length > 0;
    }
}
