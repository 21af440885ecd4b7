/*
 * Ends the run when the king dies and chooses the story to tell. DoDiedWork fells the guards,
 * hands out the rewards and empties the event queue; TellEnding then counts the kill in
 * Preferences, triggers the endings that fit and calls EndRun.
 */
using Gorvath.Engine;

namespace Gorvath;

// What his death means depends on who killed him, and how often.
public sealed partial class IronThroneBossMonster
{
    /// <summary>Heroes with a story of their own: the counter of their kills, and their first ending.</summary>
    private static readonly Dictionary<HeroType, (string Kills, QuestEventCondType Cond, QuestEventType Outcome)> Stories = new()
    {
        [HeroType.eWitch] = ("WiKilledCounts", QuestEventCondType.eWitchHasKilledBoss, QuestEventType.eOutcomeOfSo),
        [HeroType.eVampire] = ("WaKilledCounts", QuestEventCondType.eVampireHasKilldBoss, QuestEventType.eOutcomeVampire),
        [HeroType.eAdventurer] = ("AdKilledCounts", QuestEventCondType.eAdventurerHasKilledBoss, QuestEventType.eOutComeOfAd),
    };

    public override void DoDiedWork()
    {
        base.DoDiedWork();
        TakeOthersAlong();
        // The guards fall even if this stops the rest.
        if (!GameData.bossDied) return;
        GameData.CheckBossRewards();
        // Must come before TellEnding, or it would wipe the endings queued there.
        EventDispatcher.ClearEventList();
        TellEnding(Hero.GetCurHero()?.heroType ?? HeroType.eUnknow);
    }

    private static void TellEnding(HeroType hero)
    {
        int own = 0;
        if (Stories.TryGetValue(hero, out var story))
        {
            own = Kills(story.Kills) + 1;
            Preferences.SetInt(story.Kills, own);
            if (own >= 2) EventManager.CheckEventTriggerByType(QuestEventType.eEnd);
        }
        // Read after the new count is saved, so this kill is included.
        int[] all = [.. Stories.Values.Select(static one => Kills(one.Kills))];
        // Each of the heroes has won, and at least one just once: 1, 0, 2 becomes 1, 1, 2 and
        // passes. With 1, 0, 0 the hero's own first ending comes instead.
        if (all.Min() == 1)
        {
            EventManager.CheckEventTriggerByType(QuestEventType.eTrueEnd);
            Log.Info("True end");
        }
        else if (own == 1) EventManager.CheckWhile(story.Cond, story.Outcome);
        else Log.Info("None event");
        EndRun();
    }

    /// <summary>
    /// A missing or negative count is taken as 0.
    /// </summary>
    private static int Kills(string key) => Math.Max(Preferences.GetInt(key, 0), 0);
}
