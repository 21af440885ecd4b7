using Gorvath.Engine;

namespace Gorvath;

/// <summary>Base of buttons of which one is chosen.</summary>
public abstract class UISelectButton : Component
{
    public virtual void Select() { }

    public virtual void UnSelect() { }
}
