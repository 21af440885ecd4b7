namespace Gorvath;

/// <summary>Sells bonuses that stay from run to run. It does not wait in the queue of dialogs.</summary>
public class CommonTooltipCarrayOverPanel : QVXPanel
{
    public virtual void Show() => Owner.SetActive(true);

    public virtual void UnShow() => Owner.SetActive(false);
}
