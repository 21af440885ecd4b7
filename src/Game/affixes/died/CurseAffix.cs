namespace Gorvath;

public static class CurseAffix
{
    public static int overlapCount;
}
