using Gorvath.Engine;

namespace Gorvath;

/// <summary>The prop bar, and what the hero carries on it: a place that is shown holds a prop, a hidden one is free.</summary>
public static class PropUIManager
{
    private static readonly PropUI?[] propList = new PropUI?[GameMacro.propSlotNum];

    /// <summary>In their order; none outside a run.</summary>
    public static IEnumerable<PropUI> Slots => propList.OfType<PropUI>().Where(static slot => slot.Exists());

    public static IEnumerable<PropUI> Filled => Slots.Where(static slot => slot.Owner.IsActive);

    public static void AddPropSlot(int index, PropUI slot) => propList[index] = slot;

    /// <summary>Above or below the windows: whoever buys must be able to throw something away.</summary>
    public static void SetLayer(int layer)
    {
        if (Slots.FirstOrDefault()?.Owner.Parent is { } bar) Raise(bar);

        void Raise(SceneObject part)
        {
            part.Layer = layer;
            foreach (var below in part.Children) Raise(below);
        }
    }

    /// <param name="leftCount">Uses left; 0 for a new one.</param>
    /// <returns>False when there is no room.</returns>
    public static bool AddProp(PropAttribute? propAttr, int leftCount) =>
        propAttr != null && GetPropSlot() is { } slot && AddPropAtIndex(propAttr, slot.propIndex, leftCount);

    public static bool AddPropAtIndex(PropAttribute propAttr, int index, int leftCount)
    {
        if (GetPropSlotAtIndex(index) is not { } slot) return false;
        slot.Hold(propAttr, leftCount);
        return true;
    }

    /// <summary>On a full bar the props move up by one place, and the new one takes the first. A place that waits for a present keeps waiting.</summary>
    /// <returns>The one that fell off, with the uses it has left; null when all places wait.</returns>
    public static PropAttribute? ReplaceProp(PropAttribute propAttr)
    {
        var slots = Slots.Where(static slot => !slot.isAwaiting).ToArray();
        if (slots.Length == 0) return null;
        var dropped = slots[^1].TakeOut();
        for (int i = slots.Length - 1; i > 0; i--)
        {
            if (slots[i - 1].TakeOut() is { } moved) slots[i].Hold(moved, moved.leftCount);
        }
        slots[0].Hold(propAttr, propAttr.leftCount);
        return dropped;
    }

    /// <summary>Turns what a place holds into a new prop.</summary>
    public static bool ChangePropAt(PropAttribute? propAttr, int index)
    {
        if (propAttr is null || GetPropSlotAtIndex(index) is not { } slot) return false;
        Log.Info($"prop =>{propAttr.type}");
        slot.Hold(propAttr, 0);
        return true;
    }

    /// <summary>Different ones, as a gift: what finds no room waits on the floor.</summary>
    public static void PickUpRandomProp(int num)
    {
        var props = GameData.propMap?.Values.Where(static prop => prop.canDrop).ToList() ?? [];
        for (; num > 0 && props.Count > 0; num--)
        {
            var found = Chance.Rules.Pick(props);
            props.Remove(found);
            if (!AddProp(found, 0)) Gifts.Keep(found.type);
        }
    }

    public static void LoseRandomProp(int num)
    {
        var filled = Filled.ToList();
        for (; num > 0 && filled.Count > 0; num--)
        {
            var lost = Chance.Rules.Pick(filled);
            filled.Remove(lost);
            lost.Owner.SetActive(false);
        }
    }

    public static void LoseAllProp()
    {
        foreach (var slot in Filled.ToArray()) slot.Owner.SetActive(false);
    }

    /// <summary>The first free place.</summary>
    public static PropUI? GetPropSlot() => Slots.FirstOrDefault(static slot => !slot.Owner.IsActive && !slot.isAwaiting);

    public static int GetPropNum() => Filled.Count();

    public static PropUI? GetPropSlotAtIndex(int index) => propList.ElementAtOrDefault(index).OrNone();

    /// <summary>Null for a free place.</summary>
    public static PropUI? GetUseablePropAtIndex(int index) => GetPropSlotAtIndex(index) is { Owner.IsActive: true } slot ? slot : null;

    public static List<PropType> GetPropsTypeList() => [.. Filled.Select(static slot => slot.propType)];

    public static List<PropAttribute> GetPropList() => [.. Filled.Select(static slot => slot.propAttr).OfType<PropAttribute>()];
}
