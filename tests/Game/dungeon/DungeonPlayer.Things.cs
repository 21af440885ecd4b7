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
        var thing = scene.battleLayer1.All<GridBase>().Concat(scene.battleLayer2.All<GridBase>())
            .FirstOrDefault(one => one.Owner.IsShown && one is BloodItem or PropItem or Hint or AuxiliaryBase or TrapBase or TerrainItem or GodGrid or Tattooist or CleanerNpc && !tried.Contains(one));
        if (thing != null) tried.Add(thing);
        return thing;
    }

    /// <summary>Clicks on anything in the dialog until it is gone.</summary>
    private void AnswerDialogs()
    {
        for (int answers = 0; CommonTooltipPanelBase.currentPanel is { } panel && Me.state != ActorState.eDied; answers++)
        {
            if (answers > MaxAnswers) throw Stuck($"shows a {panel.GetType().Name} that does not go away");
            List<SceneObject> answer = [.. panel.Owner.All<Component>().Where(static one => one is IPointerTarget and not Button { IsUsable: false } && one.IsOn).Select(static one => one.Owner)];
            if (answer.Count > 0) Pointer.Click(choice.Pick(answer));
            World.Run(0.3f);
        }
    }
}
