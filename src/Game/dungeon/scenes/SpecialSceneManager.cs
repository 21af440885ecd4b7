namespace Gorvath;

/// <summary>Floors with a theme: all are ordinary yet.</summary>
public static class SpecialSceneManager
{
    public static SpecialSceneAttribute? curSpecialScene;

    public static void PreGenerate(bool isForce) { }

    public static bool IsMonsterRoom() => false;
}
