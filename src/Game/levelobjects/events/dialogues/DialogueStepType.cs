namespace Gorvath;

/// <summary>What a line of a conversation does.</summary>
public enum DialogueStepType
{
    eSpeak,
    eTell,
    eChoice,
    eGo,
    eDo,
    eSet,
    eClear,
    eForever,
}
