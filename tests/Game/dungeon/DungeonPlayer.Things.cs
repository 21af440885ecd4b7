using Gorvath.Engine;

namespace Gorvath.Tests;

// What he does with the things that lie about: he tries each of them once, and says anything to whoever asks.
internal sealed partial class DungeonPlayer
{
    private const int MaxAnswers = 300;

    private readonly HashSet<GridBase> tried = [];

    private GridBase? NextThing()
    {
        var scene = GorvathScene.GetInstance()!;
        var thing = scene.GetLayer(BoardLayer.Covers).All<GridBase>().Concat(scene.GetLayer(BoardLayer.Things).All<GridBase>())
            .FirstOrDefault(one => one.Owner.IsShown && one is BloodItem or PropItem or Hint or AuxiliaryBase or TrapBase or TerrainItem
                or GodGrid or Tattooist or CleanerNpc && !tried.Contains(one));
        if (thing != null) tried.Add(thing);
        return thing;
    }

    /// <summary>Somebody or something waits for his answer first.</summary>
    private static bool IsAsked => CommonTooltipPanelBase.currentPanel != null || EventDialogueUI.IsTalking;

    /// <summary>Clicks on anything in the dialog until it is gone; false when there was none.</summary>
    private bool AnswerDialogs()
    {
        bool isAsked = CommonTooltipPanelBase.currentPanel != null;
        for (int answers = 0; CommonTooltipPanelBase.currentPanel is { } panel && Me.state != ActorState.eDied; answers++)
        {
            if (answers > MaxAnswers) throw Stuck($"shows a {panel.GetType().Name} that does not go away");
            List<SceneObject> answer = [.. panel.Owner.All<Component>()
                .Where(static one => one is IPointerTarget and not Button { IsUsable: false } && one.IsOn).Select(static one => one.Owner)];
            if (answer.Count > 0) Hand.Click(choice.Pick(answer));
            World.Run(0.3f);
        }
        BackpackInit.CloseIfOpen(); // some of them lead into a shop
        return isAsked;
    }

    /// <summary>Conversations that he has had.</summary>
    public List<string> Talks { get; } = [];

    /// <summary>Listens and says something, until nobody talks any more; false when nobody did.</summary>
    public bool Talk()
    {
        if (!EventDialogueUI.IsTalking) return false;
        var hall = EventDispatcher.GetInstance()!.controller;
        Talks.Add(last = EventDispatcher.curEvent!.conversationName);
        for (int answers = 0; EventDialogueUI.IsTalking; answers++)
        {
            if (answers > 10 * MaxAnswers) throw Stuck("has somebody who never stops talking");
            List<EventDialogueAnswer> free = [.. hall.answers.Where(static answer => answer.Owner.IsShown && answer.button.IsUsable)];
            Hand.Click(free.Count > 0 ? choice.Pick(free).Owner : hall.window.Owner);
            if (IsImmortal) Me.ForceRestoreAllHp(); // some answers are deadly
            World.Run(0.1f);
        }
        return true;
    }
}
