using Gorvath.Engine;

namespace Gorvath;

/// <summary>The first thing that is found brings the next explanation.</summary>
public sealed class TutorialBattleItem : Component
{
    public static bool isFirstShow = true;

    protected override void OnStarted()
    {
        if (Get<Key>() is { } key) GridWork.Show(key.matrixPos, []); // on a floor it lies where a monster stood
        if (!isFirstShow) return;
        isFirstShow = false;
        TutorialTip.TutorialStepIndex++;
    }
}
