using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Lets those speak who wait, one after the other, and does what comes of it.</summary>
public sealed class EventDispatcher : Singleton2Mono<EventDispatcher>
{
    private const string ObjectName = "Dialogue Manager";

    public static readonly List<EventAttribute> eventList = [];

    /// <summary>Whose conversation goes on.</summary>
    public static EventAttribute? curEvent;

    /// <summary>Nobody speaks: the next conversation may begin.</summary>
    public bool isNext = true;

    public required EventDialogueUI controller;

    /// <summary>What the hero had before anything came of the conversation.</summary>
    private Tally? before;

    /// <summary>What the conversation has set and cleared before anything else came of it, as it was before.</summary>
    private static readonly Dictionary<QuestEventCondType, bool> stateBefore = [];

    /// <summary>All that it has set and cleared, as it was before.</summary>
    private readonly Dictionary<QuestEventCondType, bool> changed = [];

    static EventDispatcher() => GameData.onResetAllData += ClearEventList;

    /// <summary>On the canvas: the dialogue grows out of the character that begins it.</summary>
    public static Vector2 CurNpcPos { get; set; }

    /// <summary>
    /// Nobody talks during a change of floor, into an open dialog, to the dead, to somebody who thinks about leaving, or while somebody
    /// falls who ends the run.
    /// </summary>
    public static bool IsQuiet => CommonTooltipPanelBase.currentPanel is null && !CommonTooltip.IsExitOpen && !BackpackInit.isOpen && !GameOverUI.isFalling
        && Hero.GetCurHero() is not { state: ActorState.eDied }
        && CommonTooltip.GetInstance() is not { loading.isShowingLoading: true };

    /// <summary>Makes the service for a run; the way out of the run ends it.</summary>
    public static void Awaken()
    {
        if (GetInstance() is null) Templates.Instantiate(GameData.GetRootPrefabPath(ObjectName)).KeepAcrossScenes();
    }

    public static SceneObject Build()
    {
        var root = new SceneObject(ObjectName) { Layer = UI.BackpackLayer + 2 };
        var dialogue = EventDialogueUI.Build();
        dialogue.SetParent(root);
        root.Add(new EventDispatcher { controller = dialogue.Need<EventDialogueUI>() });
        return root;
    }

    /// <summary>Who finds the queue full is not heard in this run, and nobody is in the tutorial.</summary>
    public static bool AddEvent(EventAttribute e, int listUpperLimit)
    {
        if (GameData.gameMode != GameMode.eNormal || GetInstance() is null) return false;
        Log.Info($"Add event =>{e.conversationName}");
        if (eventList.Count >= listUpperLimit) return false;
        eventList.Add(e);
        return true;
    }

    /// <summary>Who has been paid speaks in every mode, and waits for his turn.</summary>
    public static void AddPaidEvent(EventAttribute e) => eventList.Add(e);

    public static void ClearEventList()
    {
        Log.Info("Clear events");
        eventList.Clear();
        stateBefore.Clear();
        curEvent = null;
        if (GetInstance() is not { } dispatcher) return;
        dispatcher.controller.Close();
        dispatcher.changed.Clear();
        dispatcher.before = null;
        dispatcher.isNext = true;
    }

    /// <summary>
    /// The player leaves while the end of his run is told. Each hero hears his first ending once, so he gets now what it gives.
    /// </summary>
    public void TellToTheEnd()
    {
        if (isNext && eventList.Count > 0) BeginNext();
        controller.AnswerToTheEnd();
        CommonTooltipPanelBase.ClearList(); // the verses have begun
    }

    /// <summary>
    /// The player leaves in the middle of a conversation. As long as nothing has come of it, it has not been: many take a thing first, and
    /// ask then what he wants for it.
    /// </summary>
    public static void TakeBack()
    {
        foreach (var (type, state) in stateBefore) GameData.SetCondState(type, state);
        stateBefore.Clear();
    }

    public void OnDialogueEnd()
    {
        if (curEvent != null)
        {
            foreach (var state in stateBefore.Keys.Where(GameData.condsMap.GetValueOrDefault)) EventManager.Wishes[state] = curEvent;
            EventManager.Told(curEvent);
        }
        stateBefore.Clear();
        curEvent = null;
        isNext = true;
        before ??= new Tally();
        foreach (var (thing, was) in changed) before.Remember(thing, was);
        before.Tell(Gifts.Tell());
        changed.Clear();
        before = null;
    }

    /// <summary>Does what a line of a conversation causes.</summary>
    public void Cause(DialogueStep step, DialogueValues values)
    {
        if (step.type is DialogueStepType.eDo or DialogueStepType.eForever)
        {
            if (curEvent != null) EventManager.Told(curEvent);
            stateBefore.Clear();
            before ??= new Tally();
        }
        switch (step.type)
        {
            case DialogueStepType.eDo: EventResultFactory.DoneByType(Enum.Parse<QuestEventResultType>(step.target), (float)values.NumberOf(step.value)); break;
            case DialogueStepType.eForever:
                EventResultFactory.PlusForever(step);
                before?.AddLasting(step);
                break;
            default:
                var state = Enum.Parse<QuestEventCondType>(step.target);
                stateBefore.TryAdd(state, GameData.condsMap.GetValueOrDefault(state));
                changed.TryAdd(state, GameData.condsMap.GetValueOrDefault(state));
                OnEventState(state, step.type == DialogueStepType.eSet);
                break;
        }
    }

    public static void OnEventState(QuestEventCondType type, bool state)
    {
        GameData.SetCondState(type, state);
        DoExtraWork();
    }

    protected override void OnCreated()
    {
        SetIntance(this);
        Run(Dispatcher());
    }

    /// <summary>Who has read the diary meets its writer some floors deeper.</summary>
    private static void DoExtraWork()
    {
        if (GameData.necAppearFloor != 0 || !GameData.condsMap.GetValueOrDefault(QuestEventCondType.eHasOldDiary)) return;
        GameData.necAppearFloor = GameData.GetCurrentLevel() + Chance.Rules.Range(3, 6);
    }

    private IEnumerator<Wait> Dispatcher()
    {
        while (true)
        {
            if (isNext && IsQuiet) Gifts.Lay();
            if (eventList.Count > 0 && isNext && IsQuiet)
            {
                BeginNext();
                yield return Wait.Seconds(1);
            }
            yield return Wait.Frame;
        }
    }

    private void BeginNext()
    {
        Log.Info($"event count => {eventList.Count}, state => {isNext}");
        isNext = false;
        curEvent = eventList[0];
        eventList.RemoveAt(0);
        Log.Info($"Dispatcher event =>{curEvent.conversationName}");
        GenerateNpc(curEvent);
    }

    private void GenerateNpc(EventAttribute e)
    {
        if (Resources.ReadText("Dialogues/" + e.conversationName) is not { } text)
        {
            Log.Error($"There is no conversation \"{e.conversationName}\"");
            OnDialogueEnd(); // the others want to be heard all the same
            return;
        }
        var values = new DialogueValues();
        controller.Open(new DialogueReader().Read(text), values, step => Cause(step, values), e.npcName);
    }
}
