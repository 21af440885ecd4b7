namespace Gorvath;

/// <summary>A button that the gamepad can choose and press.</summary>
public interface IJoyStickButton
{
    void JoyStickSelect();
    void JoyStickUnSelect();

    /// <summary>Whether it may be chosen now.</summary>
    bool JoyStickIsActive();
    void JoyStickClick();

    /// <summary>The player's choice so far, with whatever hand: the gamepad begins there.</summary>
    bool IsChosen => false;

    /// <summary>It would give nothing, or he is warned of it: the gamepad begins with another one, if there is one.</summary>
    bool IsDoubtful => false;
}
