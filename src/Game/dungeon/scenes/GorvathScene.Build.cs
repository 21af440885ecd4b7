/*
 * Build makes the root and hangs the scene on it; the constructor adds the fog.
 */
using Gorvath.Engine;

namespace Gorvath;

public sealed partial class GorvathScene
{
    private GorvathScene(SceneObject root) : base(root, "dungeon") => mask = AddFog();

    public static void Build()
    {
        var root = new SceneObject("gorvath_scene");
        root.Add(new GorvathScene(root));
    }
}
