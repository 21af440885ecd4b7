namespace Gorvath;

/// <summary>Leads through the tutorial.</summary>
public static class TutorialTip
{
    /// <summary>The step that is shown.</summary>
    public static int TutorialStepIndex { get; set; }
}
