/*
 * Plays the fall of a boss in two steps. ShowBossFall lays growing rays and a copy of the picture
 * on the reveal layer, then hands Break to the board as a coroutine. Break jolts the copy and
 * opens cracks one by one, then removes the rays and lets the copy swell and fade.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// The last blow of a won run: nothing in the game looks better.
public static partial class SkillFxManager
{
    private const int Cracks = 6;
    private const float CrackSeconds = 0.14f, SwellSeconds = 0.22f;

    /// <summary>Light breaks out of it at one place after the other, until it bursts and leaves a laurel.</summary>
    private static void ShowBossFall(Sprite picture)
    {
        if (RevealLayer is not { } layer || HelpBehavior.GetInstance() is not { } board) return;
        var place = picture.Owner.Parent!.Parent!.Position + picture.Owner.Position;
        var light = new SceneObject("light", layer) { Position = place };
        light.Add(new Sprite("fx_rays", 340, 340));
        // 6 cracks of 0.14 s make 0.84 s, so the rays reach full size as the last wait ends.
        light.Add(new ScaleTween { From = new Vector2(0.1f), Duration = Cracks * CrackSeconds, Easing = Easing.In, PlaysAtOnce = true });
        var fallen = new SceneObject("fallen_boss", layer) { Position = place };
        var look = fallen.Add(new Sprite(picture.SpriteName, picture.Size.X, picture.Size.Y));
        board.Run(Break());

        IEnumerator<Wait> Break()
        {
            for (int i = 0; i < Cracks; i++)
            {
                Jolt.Hit(look);
                // Within 0.32 of the size from the middle: at most 32 units aside on a picture 100
                // wide.
                var crack = new Vector2(Chance.Looks.Range(-0.32f, 0.32f), Chance.Looks.Range(-0.32f, 0.32f)) * look.Size;
                Particle("boss_crack", place + crack);
                yield return Wait.Seconds(CrackSeconds);
            }
            light.Destroy();
            fallen.Add(new ScaleTween { To = new Vector2(1.5f), Duration = SwellSeconds, Easing = Easing.Out, PlaysAtOnce = true });
            fallen.Add(new AlphaTween { From = 1, To = 0, Duration = SwellSeconds, PlaysAtOnce = true });
            fallen.DestroyAfter(SwellSeconds);
            Particle("boss_light", default);
            Particle("boss_dead", place);
        }
    }
}
