/*
 * Refills the target's life once and shows a toast; with no Gift, there is nothing to take back.
 */
namespace Gorvath;

public sealed class TempleSkillLife(TempleAttribute row) : TempleSkillBase(row)
{
    public override void SetEffect()
    {
        target.ForceRestoreAllHp();
        Tell(Localization.Get("at_resume_life"));
    }
}
