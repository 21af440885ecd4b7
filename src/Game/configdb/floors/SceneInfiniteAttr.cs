/*
 * Points the inherited floor settings at the infinite table.
 */
namespace Gorvath;

[DBTableAttr("scene_level_infinite")]
public sealed class SceneInfiniteAttr : SceneAttribute;
