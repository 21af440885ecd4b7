/*
 * Wraps one affix's columns as a row of PrefixTemplete and SuffixTemplete.
 */
namespace Gorvath;

public sealed class AffixRowAttribute
{
    public AffixColAttribute? Col;
}
