using Gorvath.Engine;

namespace Gorvath;

/// <summary>Somebody with a story. He tells it once the round is over in which he was found, and stays on his cell.</summary>
public sealed class EventNpc : GridBase
{
    private const float Surprise = 0.2f;

    public EventAttribute? eventAttr;
    public bool isAppeared;

    /// <summary>He has told his story, or it is his turn now.</summary>
    private bool isHeard;

    public override void OnLeftClick() => OnRightClick();

    /// <summary>Whoever was kept from speaking begins anew.</summary>
    public override void OnRightClick()
    {
        if (isHeard || eventAttr is null) CommonTooltip.Instance?.ShowToast(Localization.Get("at_happened_adventure"), 3, false);
        else Run(Speak(eventAttr));
    }

    public override void OnCursorOn() => CustomCursor.Instance.Type = CustomCursorType.eTask;

    protected override void OnStarted()
    {
        if (eventAttr != null && !isAppeared && Hero.GetCurHero() is { state: not ActorState.eDied })
        {
            isAppeared = true;
            Run(Speak(eventAttr));
        }
        OpenAround();
    }

    private IEnumerator<Wait> Speak(EventAttribute story)
    {
        yield return Wait.Seconds(Surprise);
        yield return Wait.Until(static () => Round.IsOver && EventDispatcher.eventList.Count == 0); // the others first
        if (isHeard || Hero.GetCurHero() is not { state: not ActorState.eDied }) yield break;
        isHeard = true;
        EventDispatcher.CurNpcPos = Owner.WorldPosition;
        EventDispatcher.AddEvent(story, 1);
        AudioManager.GetInstance()?.PlayPopAlertView();
        yield return Wait.Until(static () => EventDialogueUI.IsTalking);
        yield return Wait.Until(static () => !EventDialogueUI.IsTalking);
        Get<Sprite>()!.Tone = PictureTone.Spent; // he has said what he had to say
    }
}
