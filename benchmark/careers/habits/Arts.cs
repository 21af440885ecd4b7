/*
 * Clicks at most one skill or prop for each call of Act. Skills are tried in slot order before
 * props; Cast and Use drop the slots that can't be used now, IsTime asks whether the purpose fits
 * the moment, and Try does the clicking and aiming. Try notes in refused the round in which a slot
 * cost nothing, and IsRefused passes over that slot until the round number changes.
 */
using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>Uses skills and props: on whom he can't beat cheaply, on himself before that, and when he is hurt.</summary>
internal sealed class Arts(Hand hand) : IHabit
{
    private const int SoulsForLife = 40;

    /// <summary>What was refused; he tries it again in another round.</summary>
    private readonly Dictionary<Component, int> refused = [];

    public bool Act()
    {
        if (GameData.IsDirectionLayerActiving()) return hand.Click(GameData.GetDirectionalSkillLayer()!.maskSprite.Owner); // whom he aimed at has gone
        if (!Round.IsAtRest) World.RunUntil(static () => Round.IsAtRest, 3);
        // Any stops at the first slot that Cast or Use has really clicked. At 45% health with 50
        // souls only props that heal or open pass; with 30 souls the limit of 40 isn't reached,
        // and other props may be used too.
        bool isHurt = Sight.Me.HpRate < 0.5f;
        // Souls also heal: who is hurt keeps them for that.
        return Enumerable.Range(0, GameMacro.skillSlotNum).Select(SkillUI.GetUseableSkillAtIndex).OfType<SkillUI>().Any(Cast)
            || PropUIManager.Slots.Where(static slot => slot.Owner.IsShown).ToArray().Any(slot => Use(slot, isHurt && MagicBltUI.MagicVal >= SoulsForLife));
    }

    private bool Cast(SkillUI slot)
    {
        if (!slot.imageButton.IsUsable || slot.skill is not { attr: HeroSkillAttribute row } skill || skill.CheckActive() || IsRefused(slot)) return false;
        return IsTime(Purposes.Of(row), skill.CheckAvailableMonster) && Try(slot, skill.isTargetSelf ? null : skill.CheckAvailableMonster, () => Sight.Me.Mp);
    }

    private bool Use(PropUI slot, bool isThrifty)
    {
        if (slot is not { propSkill: { } prop, propAttr: { } row } || row.GetFullCost() > MagicBltUI.MagicVal || IsRefused(slot)) return false;
        var purpose = Purposes.Of(row.type);
        if (isThrifty && purpose is not (Purpose.Heal or Purpose.Open) || !IsTime(purpose, prop.CheckAvailableMonster)) return false;
        return Try(slot, prop.isTargetSelf || prop.isTargetAll ? null : prop.CheckAvailableMonster, static () => MagicBltUI.MagicVal);
    }

    /// <summary>
    /// The targets are asked for only when the purpose is Strike. Storm needs two duels or more
    /// with at least one that isn't cheap: two cheap foes don't call for it, a cheap and a dear one
    /// do.
    /// </summary>
    private static bool IsTime(Purpose purpose, Func<List<Monster>> targets) => purpose switch
    {
        Purpose.Strike => Worst(targets()) is { IsCheap: false },
        Purpose.Storm => Tactics.Duels() is var duels && duels.Count > 1 && duels.Exists(static duel => !duel.IsCheap),
        Purpose.Ready => Tactics.Next() is { IsCheap: false, Blows: > 1.5f },
        Purpose.Heal => Sight.Me.HpRate < 0.5f,
        Purpose.Mana => Sight.Me.Mp < 2,
        Purpose.Now => true,
        Purpose.Open => Sight.Covers.Count == 0 && GameData.exitPortal.OrNone() is { Owner.IsShown: true, isLocked: true } && GameData.userKeys == 0,
        _ => false,
    };

    /// <summary>
    /// The cast to Duel? makes an empty list end as null, so the patterns that test the result fail
    /// instead of matching a default duel.
    /// </summary>
    private static Duel? Worst(List<Monster> targets) =>
        targets.Where(static one => one.state != ActorState.eDied && !one.IsStill()).Select(Duel.With)
            .OrderByDescending(static duel => duel.Loss).Select(static duel => (Duel?)duel).FirstOrDefault();

    /// <summary>What took neither mana nor souls has done nothing.</summary>
    private bool Try(Component slot, Func<List<Monster>>? targets, Func<int> purse)
    {
        // Read before the click, because the price may be taken at once.
        int before = purse();
        if (!hand.Click(slot.Owner)) return false;
        if (targets != null && GameData.IsDirectionLayerActiving() && Worst(targets()) is { } duel) hand.Click(duel.Foe.Owner);
        World.Run(0.3f);
        // With 3 mana before and still 3 now, the slot is barred for this round. An old entry
        // needs no removal: one from round 7 no longer matches in round 8.
        if (purse() == before) refused[slot] = Round.Number;
        return true;
    }

    private bool IsRefused(Component slot) => refused.TryGetValue(slot, out int round) && round == Round.Number;
}
