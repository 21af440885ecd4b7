/*
 * Points the inherited floor settings at the downthrow table.
 */
namespace Gorvath;

[DBTableAttr("scene_level_downthrow")]
public sealed class SceneDownthrowAttr : SceneAttribute;
