/*
 * Lends the target 100 mf, which the base takes back at the end, and shows a toast.
 */
namespace Gorvath;

public sealed class TempleSkillRune(TempleAttribute row) : TempleSkillBase(row, "MF")
{
    protected override BaseExtAttribute Gift => new() { mf = 100 };

    public override void SetEffect()
    {
        base.SetEffect();
        Tell(Localization.Get("at_luck_up"));
    }
}
