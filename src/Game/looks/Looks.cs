using Gorvath.Engine;

namespace Gorvath;

/// <summary>The pictures that are composed by code; all others stand in content/pictures.</summary>
public static class Looks
{
    public static void Register()
    {
        Pictures.Register("town", new TownLook());
        Pictures.Register("game_title", new TitleLook());
    }
}
