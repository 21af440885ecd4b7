using Gorvath.Engine;

namespace Gorvath;

// Where his effects are seen.
public sealed partial class Hero
{
    private const int AboveBars = 50;

    private SceneObject? effects;

    /// <summary>Above the bars of the page; its places are those of the board. It outlives floors, so that what flies always lands.</summary>
    public SceneObject battleLayer3
    {
        get
        {
            if (effects.Exists()) return effects;
            effects = Owner.Root.AddNode("battleLayer3");
            effects.Add(new Panel { Depth = AboveBars });
            return effects;
        }
    }
}
