/*
 * Pairs a scene star condition with its id and detail text.
 */
namespace Gorvath;

public sealed class SceneStarConditionAttribute
{
    public int id;
    public SceneStarCondition type;
    public string detail = "";
}
