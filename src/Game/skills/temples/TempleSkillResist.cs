/*
 * Lends the target a resist rate of 0.5, which the base takes back at the end, and shows a toast.
 */
namespace Gorvath;

public sealed class TempleSkillResist(TempleAttribute row) : TempleSkillBase(row, "Resist")
{
    protected override BaseExtAttribute Gift => new() { resistRate = 0.5f };

    public override void SetEffect()
    {
        base.SetEffect();
        Tell(Localization.Get("at_resist_up"));
    }
}
