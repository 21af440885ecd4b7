namespace Gorvath;

public static partial class SpecialSceneManager
{
    /// <summary>The theme of the board that is shown; null on an ordinary one.</summary>
    public static SpecialSceneAttribute? curSpecialScene;
}
