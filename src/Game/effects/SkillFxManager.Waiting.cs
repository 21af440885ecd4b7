using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// What is ready to be seen, and what nothing in the game shows yet.
public static partial class SkillFxManager
{
    private const float Above = 62;

    /// <summary>A stone has arrived where it is counted; the sparks have the colour of its grade.</summary>
    public static void ShowStarFlyEndFx(SceneStarType type, Vector2 position) => Particle("morvane_shiny_end", position, made =>
    {
        foreach (var swarm in made.All<Particles>()) swarm.Recipe = swarm.Recipe with { Color = MorvaneMono.GetStarColor(type) };
    });

    /// <summary>The torches of a wall belong to its picture, so there is nothing to make here.</summary>
    public static SceneObject? ShowFireTorch(Vector2 position) => null;

    /// <summary>Takes the hero some floors down.</summary>
    public static void ShowTransferPalaceFx(Vector2 position) => Particle("chuancong", position);

    /// <summary>Light falls out of a door in the wall. The caller removes it.</summary>
    /// <param name="degree">Where it falls; 0 is up.</param>
    /// <param name="addPosition">Only a shop's door stands aside.</param>
    public static SceneObject? ShowWallDoorFx(Vector2 position, int degree, bool isShop, Vector2 addPosition) =>
        Reveal(isShop ? "door_light_shop" : "door_light", isShop ? position + addPosition : position, made =>
        {
            foreach (var swarm in made.All<Particles>()) swarm.StartRotation = degree;
        });

    // A god falls: the ground breaks open, the blow runs over the floor, and strikes whoever stands there.
    public static SceneObject? ShowKillGodTeethBeiginFx(Vector2 position) => Reveal("destroy", position);

    public static void ShowKillGodTeethWorkFx() => Particle("destroy_circle", default);

    public static void ShowKillGodTeethMonsterFx(Vector2 position) => Particle("destroy_lighting", position);

    /// <param name="isEquip">Equipment lies above the middle, stones below it.</param>
    public static void ShowForgeSucceed(SceneObject? parent, bool isEquip) =>
        Show(GameData.GetFxPrefabPath("forge"), parent.OrNone(), new Vector2(0, isEquip ? Above : -Above), null);

    public static void ShowLightingWaveFx(Vector2 from, Vector2 to) => Particle("lighting_wave", default, made =>
    {
        var bolt = made.Need<LightingWaveFx>();
        (bolt.StartPos, bolt.EndPos) = (from, to);
    });
}
