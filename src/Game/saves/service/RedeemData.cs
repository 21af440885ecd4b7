/*
 * Holds the gifts in the service's reply; without a package nothing is granted.
 */
namespace Gorvath;

public sealed class RedeemData
{
    /// <summary>The code.</summary>
    public string? key;
    public RedeemPackage? package;
}
