using System.Reflection;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Binds a button of a template to a method of this class or one derived from it: <c>clickMethodName = nameof(OnHintOkClick)</c>.
/// </summary>
public class CommonClickButton : Component, IPointerTarget
{
    /// <summary>A public method without arguments; a name that the class lacks does nothing.</summary>
    public string clickMethodName = "";

    /// <summary>The name of a sound effect, or empty.</summary>
    public string clickAudio = "";

    public void OnClick()
    {
        if (!Enabled) return;
        GetType().GetMethod(clickMethodName, Type.EmptyTypes)?.Invoke(this, BindingFlags.DoNotWrapExceptions, null, null, null);
        if (clickAudio != "") AudioManager.GetInstance()?.PlaySoundFX(clickAudio, 1, dontDestroyOnLoad: false, loop: false, delay: 0);
    }

    public void OnPointerClick(int button)
    {
        if (button == Input.LeftButton && Get<Button>() is not { IsUsable: false }) OnClick();
    }
}
