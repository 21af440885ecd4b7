namespace Gorvath;

/// <summary>The shop for skills: it is closed yet.</summary>
public static class BackpackSkillShopPanel
{
    public static bool isInited;
}
