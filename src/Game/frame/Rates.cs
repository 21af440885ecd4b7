namespace Gorvath;

/// <summary>Rounding as the rules mean it: in single precision, every product rounded before the next step.</summary>
public static class Rates
{
    /// <summary>10 hit points with a rate of 0.1 more are 11, not 12: the product is a single before it is rounded up.</summary>
    public static int Up(float value) => (int)MathF.Ceiling(value);

    /// <summary>A share of a whole number, rounded up.</summary>
    public static int ShareUp(int whole, float rate) => Up(whole * rate);
}
