using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>Picks up what lies about. Vials wait until he needs them.</summary>
internal sealed class Looting(Hand hand) : IHabit
{
    /// <summary>A box for which the bag has no room stays where it is.</summary>
    private const int MostTries = 4;

    private readonly Dictionary<GridBase, int> tries = [];

    public bool Act()
    {
        if (Sight.Things<GridBase>().FirstOrDefault(IsWanted) is not { } thing) return false;
        tries[thing] = tries.GetValueOrDefault(thing) + 1;
        return hand.Click(thing.Owner);
    }

    private bool IsWanted(GridBase thing) => tries.GetValueOrDefault(thing) < MostTries && Hand.Reaches(thing.Owner) && thing switch
    {
        Key or TreasureBoxMainGame or MorvaneMono or Hint or ConquerItem or TombStone => true,
        PropItem prop => PropUIManager.GetPropSlot() != null
            || Purposes.Of(prop.propType) != Purpose.Never && PropUIManager.Slots.Any(static slot => Purposes.Of(slot.propType) == Purpose.Never),
        _ => false,
    };
}
