using Gorvath.Engine;

namespace Gorvath;

/// <summary>The first thing that is found brings the next explanation.</summary>
public sealed class TutorialBattleItem : Component
{
    public static bool isFirstShow = true;

    protected override void OnStarted()
    {
        if (!isFirstShow) return;
        isFirstShow = false;
        TutorialTip.TutorialStepIndex++;
    }
}
