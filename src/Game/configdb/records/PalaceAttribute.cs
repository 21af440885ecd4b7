/*
 * Plain holder for one palace type's name, detail and sprite name.
 */
namespace Gorvath;

public sealed class PalaceAttribute
{
    public ScenePalaceType type;
    public string name = "";
    public string detail = "";
    public string spriteName = "";
}
