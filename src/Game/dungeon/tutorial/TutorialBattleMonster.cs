using Gorvath.Engine;

namespace Gorvath;

/// <summary>A monster that brings the next explanation when it is found.</summary>
public sealed class TutorialBattleMonster : Component
{
    protected override void OnStarted() => TutorialTip.TutorialStepIndex++;
}
