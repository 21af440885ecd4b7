/*
 * Answers for a bar without props: AddProp refuses, the lookup gives null, the type list is new
 * and empty, and losing props changes nothing.
 */
namespace Gorvath;

/// <summary>The prop bar: it has no room yet.</summary>
public static class PropUIManager
{
    public static bool AddProp(PropAttribute? attr, int leftCount) => false;

    public static PropUI? GetUseablePropAtIndex(int index) => null;

    public static List<PropType> GetPropsTypeList() => [];

    public static void PickUpRandomProp(int num) { }

    public static void LoseRandomProp(int num) { }

    public static void LoseAllProp() { }
}
