/*
 * Plays the tutorial through to its last panel, one action per pass of a loop, and lets the world
 * run until the round is at rest before it looks again. What to do is chosen afresh in each pass
 * from what is active: an open dialog first, then the tip panel, then the board. The tutorial
 * scene must have been reached before Learn is called.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Goes through the tutorial and does what he is told to.</summary>
internal static class Pupil
{
    private const int MostClicks = 300;

    private static TutorialTip Tip => TutorialTip.GetInstance()!;

    /// <summary>Up to the door, through which he does not go.</summary>
    /// <param name="read">Runs once for each explanation, while he reads it.</param>
    public static void Learn(Action<int> read)
    {
        var known = new HashSet<int>();
        // The exit is tested before the reading, so the panel with the over button is never handed
        // to read.
        for (int clicks = 0; !(Tip.panel.IsActive && Tip.overBtn.Owner.IsActive); clicks++)
        {
            Assert.True(clicks < MostClicks, $"stuck at step {TutorialTip.TutorialStepIndex}, {GameData.userKeys} keys, hp {Hero.GetCurHero()!.Hp}");
            if (Tip.panel.IsActive && known.Add(TutorialTip.TutorialStepIndex)) read(TutorialTip.TutorialStepIndex);
            Step();
            World.Run(0.4f);
            World.RunUntil(static () => Round.IsAtRest);
        }
    }

    private static void Step()
    {
        if (CommonTooltipPanelBase.currentPanel is { } dialog) dialog.OnEscapeClick();
        else if (Tip.panel.IsActive && Tip.nextBtn.Owner.IsActive) Hand.Click(Tip.nextBtn.Owner.WorldPosition);
        else if (Tip.panel.IsActive) Hand.Click(Tip.spot.WorldPosition, TutorialTip.TutorialStepIndex is 7 or 11 or 13 ? Input.RightButton : Input.LeftButton);
        else if (Next() is { } target) Hand.Click(target.Owner.WorldPosition);
    }

    private static GridBase? Next()
    {
        var things = TutorialScene.GetInstance()!.GetLayer(BoardLayer.Things).All<GridBase>().Where(static one => one.Owner.IsShown).ToList();
        // Loot goes before living monsters, those before covers that can be turned, and the portal
        // comes last, when nothing else is left.
        return things.Find(static one => one is BloodItem or Key)
            ?? things.Find(static one => one is MonsterBase { state: not ActorState.eDied } and Monster monster && !monster.IsStill())
            ?? GameData.maskList.Find(static cover => cover.Owner.IsActive && cover.gridState == GridState.eUnblock)
            ?? things.Find(static one => one is TutorialPortal);
    }
}
