using Gorvath.Engine;

namespace Gorvath;

/// <summary>The first thing that is found brings the next explanation.</summary>
public sealed class TutorialBattleItem : Component
{
    public static bool isFirstShow = true;

    protected override void OnStarted()
    {
        Get<Key>()?.OpenAround(); // on a floor it lies where a monster stood, and all is open there
        if (!isFirstShow) return;
        isFirstShow = false;
        TutorialTip.TutorialStepIndex++;
    }
}
