using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

public sealed partial class GorvathScene
{
    /// <summary>The layers of the board from below: tiles, covers, what stands there, the fog, the dimmed choice, effects.</summary>
    public static void Build()
    {
        var root = new SceneObject("gorvath_scene");
        root.AddSprite("dungeon");
        var frame = root.AddNode("wall");
        SceneObject[] layers = [Layer(root, "battleLayer0", 1), Layer(root, "battleLayer2", 2), Layer(root, "battleLayer1", 3)];
        var fog = Layer(root, "mask", 4).Add(new TextureView { Size = new Vector2(512, 384), Alpha = 0.2f });
        fog.Owner.Position = new Vector2(8, 8);
        var shade = root.AddMask(0.6f);
        shade.Owner.Add(new Panel { Depth = 5 });
        shade.Owner.Add<DirectionalSkillLayerMask>();
        var chosen = Layer(root, "battleLayer21", 6);
        chosen.Add(new DirectionalSkillLayer { maskSprite = shade });
        var effects = Layer(root, "battleLayer4_Camera", 7);
        root.Add(new GorvathScene
        {
            battleLayer0 = layers[0],
            battleLayer1 = layers[2],
            battleLayer2 = layers[1],
            battleLayer21 = chosen,
            battleLayer4 = effects,
            wallParent = frame,
            mask = fog.Owner.Add(new MaskControl { maskTexture = fog }),
            gridSelectedSprite = effects.AddSprite("frame_chosen", 0, 0, 42, 42),
        });
    }

    private static SceneObject Layer(SceneObject root, string name, int depth)
    {
        var layer = root.AddNode(name);
        layer.Add(new Panel { Depth = depth });
        return layer;
    }
}
