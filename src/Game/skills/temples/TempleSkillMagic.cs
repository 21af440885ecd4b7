/*
 * Refills the target's magic once and shows a toast; with no Gift, there is nothing to take back.
 */
namespace Gorvath;

public sealed class TempleSkillMagic(TempleAttribute row) : TempleSkillBase(row)
{
    public override void SetEffect()
    {
        target.RestoreAllMagic();
        Tell(Localization.Get("at_resume_magic"));
    }
}
