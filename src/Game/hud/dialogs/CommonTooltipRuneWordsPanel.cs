namespace Gorvath;

/// <summary>Joins stones to rune words. It does not wait in the queue of dialogs.</summary>
public class CommonTooltipRuneWordsPanel : QVXPanel
{
    public virtual void Show() => Owner.SetActive(true);

    public virtual void UnShow() => Owner.SetActive(false);
}
