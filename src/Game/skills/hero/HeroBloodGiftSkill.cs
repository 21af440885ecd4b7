/*
 * Keeps a switch and a trigger rate in shared static fields.
 */
namespace Gorvath;

public static class HeroBloodGiftSkill
{
    public static bool isEnable;
    public static float triggerRate;
}
