namespace Gorvath;

public static partial class PropPool
{
    /// <summary>The sum of the weights of all props that can drop.</summary>
    public static int dropPoolBase;
}
