namespace Gorvath;

// Floors have no props yet.
public static partial class PropPool
{
    public static void Reset() { }

    public static bool CheckProp(bool isForce) => false;
}
