using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>Drinks when he is hurt: vials from the floor, then the souls. Whole, he takes a vial too, for it makes him stronger.</summary>
internal sealed class Recovering(Hand hand) : IHabit
{
    public bool Act()
    {
        var me = Sight.Me;
        if (me.HpRate is >= 1 or < 0.55f && Sight.Things<BloodItem>().FirstOrDefault(static vial => Hand.Reaches(vial.Owner)) is { } vial) return Take(vial);
        return MagicBltUI.isEnable && me.HpRate < Despair(MagicBltUI.MagicVal) && hand.Click(GameData.currentBar?.GetBelow<MagicBltUI>()?.Owner);
    }

    /// <summary>The more the bottle heals, the sooner it is worth it.</summary>
    private static float Despair(int souls) => souls >= 60 ? 0.5f : souls >= 40 ? 0.38f : souls >= 20 ? 0.22f : 0;

    private bool Take(BloodItem vial)
    {
        if (!hand.Click(vial.Owner)) return false;
        World.Run(0.8f); // it flies
        return true;
    }
}
