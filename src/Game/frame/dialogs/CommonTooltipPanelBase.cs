using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Base of all dialogs. They wait in one queue: the first is shown, the others wait hidden, and closing the first shows the
/// next. A dialog fills its widgets in <see cref="Begin"/> from the fields that its show operation has set, then calls the base.
/// </summary>
public class CommonTooltipPanelBase : QVXPanel, IJoyStickPanel
{
    /// <summary>A dialog may wait in it more than once, and begins anew each time.</summary>
    private static readonly List<CommonTooltipPanelBase> list = [];

    private static CommonTooltipPanelBase? current;

    /// <summary>The dialog that is shown, or null.</summary>
    public static CommonTooltipPanelBase? currentPanel => current is { Owner.IsLeaving: false } ? current : null;

    public static bool IsAnyQueued => list.Count > 0;

    /// <summary>The first of the queue; it gets the clicks beside it.</summary>
    public static CommonTooltipPanelBase? Head => list.FirstOrDefault();

    /// <summary>Hides all dialogs and what lies behind them, and forgets who waited.</summary>
    public static void ClearList()
    {
        CommonTooltip.GetInstance()?.HiddenPanels();
        var waiting = list.ToArray();
        list.Clear();
        current = null;
        foreach (var panel in waiting) panel.OrNone()?.Owner.SetActive(false);
    }

    /// <summary>It opens by itself, be it after a click: that was a blow, or a step.</summary>
    protected virtual bool IsUnasked => false;

    public void Show()
    {
        bool wasQueued = list.Contains(this);
        list.RemoveAll(static panel => panel.Owner.IsLeaving); // one that has ended elsewhere must not hold up the others
        list.Add(this);
        if (currentPanel is null) BeginFirst();
        else if (!wasQueued) Owner.SetActive(false);
    }

    public void UnShow()
    {
        int place = list.IndexOf(this);
        if (place >= 0) list.RemoveAt(place);
        if (place != 0) return;
        End();
        BeginFirst();
    }

    /// <summary>Shows the dialog. The base darkens what lies behind it.</summary>
    public virtual void Begin()
    {
        CommonTooltip.Instance?.ShowMask(true, 0);
        Owner.SetActive(true);
        if (IsUnasked) Owner.Get<Newcomer>()?.Begin(isUnasked: true);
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

    public virtual void OnHandChange() { }

    /// <summary>True when the input was meant for the dialog and is used up.</summary>
    public virtual bool DoCommonTooltipStickInput()
    {
        if (GameControl.GetInstance()?.GetButtonDown(JoyStickControl.B) is not > 0) return false;
        OnEscapeClick();
        return true;
    }

    private static void BeginFirst()
    {
        current = list.FirstOrDefault();
        current?.Begin();
    }
}
