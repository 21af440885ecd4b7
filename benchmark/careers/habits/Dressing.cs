/*
 * Puts on one better item for each call of Act: opens the bag, right-clicks the slot that holds
 * the item and shuts the bag again.
 */
using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>Opens the bag when something better lies in it, and puts it on.</summary>
internal sealed class Dressing(Hand hand) : IHabit
{
    private readonly HashSet<EquipAttribute> tried = [];

    public bool Act()
    {
        if (Sight.Me.itemList.Find(item => item != null && !tried.Contains(item) && Worth.IsBetter(item)) is not { } better) return false;
        // Noted before the clicks, so an item that stays in the bag isn't tried again.
        tried.Add(better);
        if (!hand.Click(Sight.Me.bagBtn.Owner)) return false;
        World.Run(0.2f);
        hand.Click(BackpackInit.Instance.itemSlotList.Find(slot => slot.attr == better)?.Owner, Input.RightButton);
        World.Run(0.1f);
        hand.Click(Sight.Me.bagBtn.Owner);
        BackpackInit.CloseIfOpen();
        World.Run(0.1f);
        return true;
    }
}
