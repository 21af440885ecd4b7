/*
 * Holds one static kill count shared by the whole program, without logic.
 */
namespace Gorvath;

public static class HeroLifeRestoreByRateSkill
{
    public static int killCount;
}
