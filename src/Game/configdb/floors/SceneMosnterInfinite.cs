/*
 * Points the inherited monster factor columns at the infinite table.
 */
namespace Gorvath;

[DBTableAttr("monster_scene_templete_infinite")]
public sealed class SceneMosnterInfinite : SceneMosnterTemplete;
