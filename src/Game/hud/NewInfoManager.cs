namespace Gorvath;

/// <summary>The button that tells of a new monster: there is none yet.</summary>
public static class NewInfoManager
{
    public static void HideNewInfo() { }
}
