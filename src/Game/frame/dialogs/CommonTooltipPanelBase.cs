using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Base of all dialogs. They wait in one queue: the first is shown, the others wait hidden, and closing the first shows the
/// next. A dialog fills its widgets in <see cref="Begin"/> from the fields that its show operation has set, then calls the base.
/// What nobody has asked for opens when nobody speaks and nothing else is open; what the player opens meanwhile comes first.
/// </summary>
public class CommonTooltipPanelBase : QVXPanel, IJoyStickPanel
{
    /// <summary>A dialog may wait in it more than once, and shows each time what it was opened with.</summary>
    private static readonly List<Opening> list = [];

    private static Opening? current;

    /// <summary>Nobody speaks, nothing is open and no doors move: something may be shown that nobody has asked for.</summary>
    public static Func<bool> IsQuiet = static () => currentPanel is null;

    /// <summary>The dialog that is shown, or null.</summary>
    public static CommonTooltipPanelBase? currentPanel => current is { Panel.Owner.IsLeaving: false } ? current.Panel : null;

    /// <summary>A dialog is open, or follows at once.</summary>
    public static bool IsAnyQueued => list.Exists(static one => one == current || !one.IsUnasked);

    /// <summary>Hides all dialogs and what lies behind them, and forgets who waited.</summary>
    public static void ClearList()
    {
        CommonTooltip.GetInstance()?.HiddenPanels();
        var waiting = list.ToArray();
        list.Clear();
        current = null;
        foreach (var one in waiting) one.Panel.OrNone()?.Owner.SetActive(false);
    }

    /// <summary>Closes what is open. What waits behind it is not wanted any more.</summary>
    public static void CloseAll()
    {
        list.RemoveAll(static one => one != current);
        currentPanel?.UnShow();
    }

    /// <summary>Who waits for a quiet moment may have it now.</summary>
    public static void BeginWaiting()
    {
        if (list.Count > 0 && currentPanel is null) BeginNext();
    }

    /// <param name="fill">Sets what it shows, when its turn comes.</param>
    /// <param name="isUnasked">It opens by itself, be it after a click: that was a blow, or a step.</param>
    public void Show(Action? fill = null, bool isUnasked = false)
    {
        list.Add(new Opening(this, fill, isUnasked));
        BeginWaiting();
        if (currentPanel != this) Owner.SetActive(false);
    }

    public void UnShow()
    {
        var first = list.Find(one => one.Panel == this);
        if (first is null) return;
        list.Remove(first);
        if (first != current) return;
        End();
        BeginNext();
    }

    /// <summary>Shows the dialog. The base darkens what lies behind it.</summary>
    public virtual void Begin()
    {
        CommonTooltip.Instance?.ShowMask(true, 0);
        Owner.SetActive(true);
    }

    public virtual void End()
    {
        Owner.SetActive(false);
        CommonTooltip.Instance?.ShowMask(false, 0);
    }

    /// <summary>A click beside the dialog.</summary>
    public virtual void OnBgMaskClick() => UnShow();

    public virtual void OnEscapeClick() => UnShow();

    public virtual void ProcessJoyStickInput() => DoCommonTooltipStickInput();

    /// <summary>True when the input was meant for the dialog and is used up. A presses the golden button where nothing else can be chosen.</summary>
    public virtual bool DoCommonTooltipStickInput()
    {
        if (GameControl.GetInstance() is not { } pad) return false;
        if (pad.GetButtonDown(JoyStickControl.B) > 0)
        {
            OnEscapeClick();
            return true;
        }
        if (pad.GetButtonDown(JoyStickControl.A) <= 0 || Get<JoyStickButtonCollection>() is { Count: > 0 }) return false;
        var buttons = Owner.All<UIButton>().Where(static one => one.IsOn).ToList();
        if ((buttons.Find(static one => one.IsPlate()) ?? (buttons is [var only] ? only : null)) is not { } golden) return false;
        golden.JoyStickClick();
        return true;
    }

    private static void BeginNext()
    {
        current = null;
        list.RemoveAll(static one => one.Panel.Owner.IsLeaving); // one that has ended elsewhere must not hold up the others
        if (list.Find(static one => !one.IsUnasked || IsQuiet()) is not { } next) return;
        list.Remove(next);
        list.Insert(0, next);
        current = next;
        next.Fill?.Invoke();
        next.Panel.Begin();
        if (next.IsUnasked) next.Panel.Owner.Get<Newcomer>()?.Begin(isUnasked: true);
    }

    private sealed class Opening(CommonTooltipPanelBase panel, Action? fill, bool isUnasked)
    {
        public CommonTooltipPanelBase Panel => panel;
        public Action? Fill => fill;
        public bool IsUnasked => isUnasked;
    }
}
