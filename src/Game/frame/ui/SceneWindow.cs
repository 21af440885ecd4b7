using Gorvath.Engine;

namespace Gorvath;

/// <summary>A window that belongs to a scene and not to the dialogs' queue. Like a dialog it closes by Escape and by a click beside it.</summary>
public sealed class SceneWindow : Component
{
    private static readonly List<SceneWindow> Open = [];

    public required Action Close { get; init; }

    public static SceneWindow? Top => Open.LastOrDefault();

    /// <summary>Hidden at first. The holder carries the window's own component.</summary>
    public static (SceneObject Holder, SceneObject Window) Build(
        SceneObject scene, string name, float width, float height, string title, Action close, bool hasCloseButton = false)
    {
        var holder = scene.AddNode(name, isActive: false);
        holder.Layer = UI.BackpackLayer + 1; // above the battle page
        holder.AddMask().Owner.Add(new ClickArea { Clicked = close });
        var window = UI.Window(name + "_window", width, height, title, hasCloseButton ? close : null);
        window.SetParent(holder);
        holder.Add(new SceneWindow { Close = close });
        holder.Add(new Newcomer { Refused = () => UI.Refuse(window, isSilent: true) });
        return (holder, window);
    }

    protected override void OnEnabled() => Open.Add(this);

    /// <summary>One click too many is none for what lies below.</summary>
    protected override void OnDisabled()
    {
        Open.Remove(this);
        CommonTooltip.GetInstance()?.TakeLateClick();
    }
}
