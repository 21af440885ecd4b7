using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

public sealed partial class GorvathScene
{
    /// <summary>Only a floor has fog of its own; its side levels borrow the fog.</summary>
    private GorvathScene(SceneObject root) : base(root, "dungeon")
    {
        var fog = Layer(board, "mask", 4).Add(new TextureView { Size = new Vector2(512, 384), Alpha = 0.2f });
        fog.Owner.Position = new Vector2(8, 8);
        mask = fog.Owner.Add(new MaskControl { maskTexture = fog });
    }

    public static void Build()
    {
        var root = new SceneObject("gorvath_scene");
        root.Add(new GorvathScene(root));
    }
}
