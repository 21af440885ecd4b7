/*
 * Keeps the present kind of control in memory and writes each choice to the preferences.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Whether the player holds a mouse or a gamepad.</summary>
public static partial class GameData
{
    private static UIControlType mUIControlType;

    public static UIControlType GetUIControlType() => mUIControlType;

    public static void ChangeUIControlType(UIControlType newType)
    {
        // Compared before the field is overwritten; TellHand is called only on a real change, the
        // cursor and preference are set each time.
        bool isOther = newType != mUIControlType;
        mUIControlType = newType;
        Preferences.SetInt("UIControlType", (int)newType);
        MouseCursor.Show(newType != UIControlType.eJoyStick);
        if (isOther) GameControl.GetInstance()?.TellHand();
    }
}
