namespace Gorvath;

public static class EtchAffix
{
    public static int overlapCount;
}
