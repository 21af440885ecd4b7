using Gorvath.Engine;

namespace Gorvath;

/// <summary>The pictures that are composed by code; all others stand in content/pictures.</summary>
public static class Looks
{
    public static void Register()
    {
        Pictures.Register("town", new TownLook());
        Pictures.Register("game_title", new TitleLook());
        Pictures.Register("comic_01", new DepartureLook());
        Pictures.Register("comic_02", new DescentLook());
        Pictures.Register("comic_03", new EyesLook());
        Pictures.Register("comic_04", new ThroneLook());
        Pictures.Register("comic_05", new EmptyBedLook());
    }
}
