using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>
/// A player who knows the rules. Each habit is one decision; he goes through them in their order, does the first that has
/// something to do, and looks anew.
/// </summary>
internal sealed class Delver(Hand hand, int seed)
{
    /// <summary>A floor of 56 cells is long over by then.</summary>
    private const int MostClicks = 2500;
    private const int Patience = 12;

    private readonly IHabit[] habits =
    [
        new Dialogs(hand), new Talking(hand), new Visiting(hand), new Recovering(hand), new Looting(hand), new Dressing(hand), new Arts(hand),
        new Fighting(hand), new Exploring(hand, new Chance(seed)), new SideTrips(hand), new Leaving(hand), new LastStand(hand),
    ];

    /// <summary>What he does between two looks, without a reason.</summary>
    public Silliness? Silliness { get; init; }

    /// <summary>He falls on the one below; the endless floors have no other end for a strong hero.</summary>
    public int LastFloor { get; init; } = int.MaxValue;

    /// <summary>Where the first magic item came into his bag.</summary>
    public int MagicFloor { get; private set; }

    /// <summary>From the first floor to the page that ends the run.</summary>
    public void Play()
    {
        int floor = 0, since = 0, nothing = 0;
        var brought = Sight.Me.itemList.Concat(Sight.Me.equipList).ToHashSet();
        while (!GameOverUI.isShowing)
        {
            hand.Rest();
            if (Sight.Floor != floor) (floor, since) = (Sight.Floor, hand.Clicks);
            if (MagicFloor == 0 && Sight.Me.itemList.Exists(item => item is { quality: > EquipQuality.eNormal } && !brought.Contains(item))) MagicFloor = floor;
            if (hand.Clicks - since > MostClicks) throw new StuckException("a floor goes on for ever");
            if (GameOverUI.isShowing) return;
            if (floor > LastFloor) Sight.Me.ChangeState(ActorState.eDied, false);
            Silliness?.Act();
            if (Sight.Me.state == ActorState.eDied) World.Run(0.5f); // an altar or a god may bring him back
            else if (Array.Exists(habits, static habit => habit.Act())) nothing = 0;
            else if (++nothing > Patience) throw new StuckException("a floor can't be finished");
            else World.Run(0.5f); // who has just fled lets go of the covers a little later
        }
    }
}
