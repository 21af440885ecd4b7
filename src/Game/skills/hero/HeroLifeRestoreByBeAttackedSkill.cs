/*
 * Keeps a switch, off at first, and a trigger rate in static fields.
 */
namespace Gorvath;

public static class HeroLifeRestoreByBeAttackedSkill
{
    public static bool isEnable;
    public static float triggerRate = 0.15f;
}
