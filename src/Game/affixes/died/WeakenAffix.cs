namespace Gorvath;

public static class WeakenAffix
{
    public static int overlapCount;
}
