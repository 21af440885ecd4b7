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
        var layers = Array.ConvertAll((string[])["battleLayer0", "battleLayer2", "battleLayer1"], name => root.AddNode(name));
        var fog = root.AddNode("mask", 8, 8).Add(new TextureView { Size = new Vector2(512, 384), Alpha = 0.45f });
        var shade = root.AddMask(0.6f);
        shade.Owner.Add<DirectionalSkillLayerMask>();
        var chosen = root.AddNode("battleLayer21");
        chosen.Add(new DirectionalSkillLayer { maskSprite = shade });
        var effects = root.AddNode("battleLayer4_Camera");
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
}
