using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Gives a button of a template one of the methods that its class has for several buttons:
/// <c>clickMethod = static button => button.OnHintOkClick()</c>.
/// </summary>
public abstract class CommonClickButton<T> : Component, IPointerTarget where T : CommonClickButton<T>
{
    public required Action<T> clickMethod;

    public void OnClick()
    {
        if (Enabled) clickMethod((T)this);
    }

    public void OnPointerClick(int button)
    {
        if (button == Input.LeftButton && Get<Button>() is not { IsUsable: false }) OnClick();
    }
}
