/*
 * Holds a single static kill count, shared program-wide and free of logic.
 */
namespace Gorvath;

public static class HeroLifeRestoreSkill
{
    public static int killCount;
}
