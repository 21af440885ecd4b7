/*
 * Shows a fixed series of comic pictures and a closing caption, then loads the title scene. Build
 * makes the objects and tweens, OnCreated sets depths and pan distances, and OnStarted runs Tell,
 * the coroutine that fades, pans and waits. Input arrives by event in Turn, which sets isTurning;
 * Read clears that flag as it begins a wait and lets it shorten the wait. The arrays cartoons,
 * cartoonsMoves and Pictures share one index.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The story in pictures, shown once. A picture higher than the screen is read from top to bottom. A click or a key turns the page.</summary>
public sealed class CartoonScene : Component
{
    private const float PanSeconds = 5, MaskSeconds = 0.2f;

    /// <summary>Seconds for which a picture that fits the screen stays.</summary>
    private const float stayDuration = 3;

    /// <summary>Seconds that every picture gets, also from somebody who can't wait.</summary>
    private const float Glance = 0.7f;

    private static readonly string[] Pictures = ["comic_01", "comic_02", "comic_03", "comic_04", "comic_05"];

    public required AlphaTween[] cartoons;
    public required PositionTween[] cartoonsMoves;

    public required AlphaTween blackMaskAlpha, labelAlpha;
    public required Widget blackMaskSprite;
    public required Label label;

    private bool isTurning;

    public static void Build()
    {
        var root = new SceneObject("cartoon_scene");
        var pictures = Array.ConvertAll(Pictures, name => root.AddSprite(name).Owner);
        var mask = root.AddNode("black_mask");
        var shade = mask.Add(new Shade(Color.Black));
        mask.Add<Stretch>();
        var caption = root.AddParagraph("cm_cartoon_end", TextKind.Story, 0, 20, 460, TextAlign.Center);
        caption.Style = caption.Style with { Role = FontRole.Title, Size = 14, LineGap = 8 };
        caption.Depth = 100;
        root.Add(new CartoonScene
        {
            cartoons = Array.ConvertAll(pictures, static picture => picture.Add(new AlphaTween { Duration = 0.9f })),
            cartoonsMoves = Array.ConvertAll(pictures, static picture => picture.Add(new PositionTween { Duration = PanSeconds, Easing = Easing.InOut })),
            blackMaskAlpha = mask.Add(new AlphaTween { Duration = MaskSeconds }),
            blackMaskSprite = shade,
            labelAlpha = caption.Owner.Add(new AlphaTween { Duration = 3.5f, Easing = Easing.Out }), // time to read
            label = caption,
        });
    }

    public static void Prepare() => UI.Prepare(Pictures[0]);

    protected override void OnCreated()
    {
        for (int i = 0; i < cartoons.Length; i++)
        {
            // Depths go up in twos: picture 1 lies at 2 and picture 2 at 4, which leaves 3 for the
            // black mask between them.
            var picture = cartoons[i].Owner.Need<Widget>();
            (picture.Alpha, picture.Depth) = (0, 2 * i);
            // Half of what sticks out beyond the canvas, in whole units: a picture 241 higher pans
            // from -120 to 120. One that fits gets two zeros, and Tell knows it by From and To
            // being equal.
            var half = new Vector2(0, (int)MathF.Max(picture.Height - Screen.CanvasHeight, 0) / 2);
            (cartoonsMoves[i].From, cartoonsMoves[i].To) = (-half, half);
        }
        blackMaskSprite.Alpha = 0;
        label.Owner.SetActive(false);
    }

    protected override void OnStarted()
    {
        AudioManager.GetInstance()?.PlayCartoonBg();
        GameData.hasCartoonShowed = true;
        Run(Tell());
    }

    protected override void OnEnabled() => Input.Received += Turn;

    protected override void OnDisabled() => Input.Received -= Turn;

    /// <summary>
    /// The flag stays set until the next Read; a pad button counts when pressed, not when its value
    /// falls back to 0.
    /// </summary>
    private void Turn(InputEvent e) => isTurning |= e.Kind is InputKind.PointerDown or InputKind.KeyDown || e is { Kind: InputKind.PadButton, Value: > 0 };

    private Wait Read(float seconds)
    {
        double begin = Clock.Time;
        isTurning = false;
        // The flag is read anew at each check. With 3 seconds to wait, a click at 0.2 ends the
        // page at 0.7, and a click at 2 ends it at once.
        return Wait.Until(() => Clock.Time >= begin + (isTurning ? Glance : seconds));
    }

    private IEnumerator<Wait> Tell()
    {
        for (int i = 0; i < cartoons.Length; i++)
        {
            var (picture, move) = (cartoons[i], cartoonsMoves[i]);
            move.Reset();
            picture.PlayForward();
            if (i + 1 < Pictures.Length) UI.Prepare(Pictures[i + 1]); // one at a time: they are large
            if (move.From != move.To)
            {
                move.PlayForward();
                // 5 - 0.9 - 0.2 = 3.9 seconds: mask and fade-out then fill the rest, so the pan
                // goes on until the picture is gone.
                yield return Read(move.Duration - picture.Duration - MaskSeconds);
                blackMaskSprite.Depth = 2 * i + 1; // above this picture, below the next
                blackMaskAlpha.PlayForward();
                yield return Wait.Seconds(MaskSeconds);
            }
            else yield return Read(stayDuration);
            picture.PlayReverse();
        }
        GameLogoScene.Prepare();
        label.Owner.SetActive(true);
        labelAlpha.PlayForward();
        yield return Read(labelAlpha.Duration);
        GameScenes.Load(GameData.GetGameLogoLevelName());
    }
}
