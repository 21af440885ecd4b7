/*
 * Points the inherited monster factor columns at the downthrow table.
 */
namespace Gorvath;

[DBTableAttr("monster_scene_templete_downthrow")]
public sealed class SceneMosnterDownthrow : SceneMosnterTemplete;
