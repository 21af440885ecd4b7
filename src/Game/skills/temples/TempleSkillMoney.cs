/*
 * Lends the target a coin rate of 1, which the base takes back at the end, and shows a toast.
 */
namespace Gorvath;

public sealed class TempleSkillMoney(TempleAttribute row) : TempleSkillBase(row, "GF")
{
    protected override BaseExtAttribute Gift => new() { coinRate = 1 };

    public override void SetEffect()
    {
        base.SetEffect();
        Tell(Localization.Get("at_money_get_up"));
    }
}
