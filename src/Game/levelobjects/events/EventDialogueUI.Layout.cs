/*
 * Builds the conversation hall's node tree and places its window, words, answers and speaker.
 * Build leaves the root inactive and sends each click to OnContinueClick or Choose. Layout runs
 * after the answers are filled and when the screen is resized, because SetWidth reads the choice
 * and cost that Fill has stored. Positions count from the middle of the parent with y upward,
 * while Layout first adds up distances downward from the window's top edge.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// How the hall is built, and how it fills windows of any width.
public sealed partial class EventDialogueUI
{
    /// <summary>
    /// Top is the height of the window's upper edge above the middle of the canvas; LeastHeight
    /// bounds the whole window, not one answer.
    /// </summary>
    private const float Top = 136, Padding = 18, LeastHeight = 128, Gap = 6;

    /// <summary>From the left edge of the hall to the words, from them to its right edge, and how long lines may get.</summary>
    private const float Left = 246, Right = 32, MostWidth = 440;

    public static SceneObject Build()
    {
        var root = new SceneObject("dialogue", isActive: false);
        root.Add<Panel>();
        root.Add(new Newcomer { Seconds = Newcomer.AskedFor }); // words that are hurried are not lost
        var hall = root.AddSprite("hall");
        hall.Owner.Add<Stretch>();
        hall.Owner.Add<HitBox>();
        var portrait = root.AddSprite("");
        var plate = root.AddFrame("frame_toast", 0, 0, 150, 24);
        var window = root.AddFrame("frame_panel", 0, 0, 405, 200);
        window.Owner.Add<Panel>();
        window.Owner.Add<HitBox>();
        window.Owner.Add<BeingRead>();
        var words = window.Owner.AddParagraph("", TextKind.Story, 0, 0, 369);
        words.Style = words.Style with { LineGap = 3 };
        var next = window.Owner.AddIconButton("button_down", 0, 0, size: 18);
        // Index i holds the answer shown as i + 1. ProcessKeys uses an index into Numbers directly
        // on this array, so MostAnswers must not fall below the count of those keys.
        var answers = Enumerable.Range(1, MostAnswers).Select(number => EventDialogueAnswer.Build(window.Owner, number)).ToArray();
        var collection = root.Add(new JoyStickButtonCollection { objects = [next.Owner, .. answers.Select(static answer => answer.Owner)] });
        var dialogue = root.Add(new EventDialogueUI
        {
            window = window,
            portrait = portrait,
            namePlate = plate,
            nameLabel = plate.Owner.AddText("", TextKind.Title, 0, 0.5f),
            wordsLabel = words,
            nextBtn = next,
            answers = answers,
            buttonCollection = collection,
            tweens =
            [
                root.Add(new AlphaTween { Duration = 0.18f }),
                window.Owner.Add(new PositionTween { Duration = 0.25f, Easing = Easing.Out }),
                window.Owner.Add(new ScaleTween { From = new Vector2(0.1f), Duration = 0.25f, Easing = Easing.Out }),
            ],
        });
        dialogue.nameLabel.Style = dialogue.nameLabel.Style with { Size = 13, Fit = TextFit.Shrink, Width = 138, MaxLines = 1, Align = TextAlign.Center };
        root.Add(new JoyStickEventDialogPanel { buttonCollection = collection, GoOn = dialogue.OnContinueClick });
        next.Clicked = dialogue.OnContinueClick;
        foreach (var listener in (Widget[])[hall, window]) listener.Owner.Add(new ClickArea { Clicked = dialogue.OnContinueClick });
        // A refused click goes to Choose as well, which then tells the player what is missing.
        foreach (var answer in answers) answer.button.Clicked = answer.button.Refused = () => dialogue.Choose(answer);
        return root;
    }

    /// <summary>The window stands where it is and grows downward, so that the words of a conversation begin at one place.</summary>
    private void Layout()
    {
        // A canvas 960 wide leaves 682, cut to 440, with 404 inside; one 640 wide gives 362 and
        // 326.
        float half = Screen.CanvasWidth / 2, width = MathF.Min(2 * half - Left - Right, MostWidth), inner = width - 2 * Padding;
        wordsLabel.Style = wordsLabel.Style with { Width = inner };
        float height = Padding + wordsLabel.Size.Y + 14;
        var places = new float[answers.Length];
        for (int i = 0; i < answers.Length; i++)
        {
            // Room depends on the choice, not on being visible, so answers still hidden during
            // typing already have their place.
            if (answers[i].choice is null) continue;
            float own = answers[i].SetWidth(inner);
            // The centre of the answer: with words 40 high, height is 72, so an answer 31 high
            // sits at 87.5 and the next starts at 109.
            places[i] = height + own / 2;
            height += own + Gap;
        }
        height = MathF.Max(height + Padding - Gap, LeastHeight);
        window.Size = new Vector2(width, height);
        var place = new Vector2(Left + HallLook.LeftIn(2 * half) + width / 2, MathF.Min(Top, Screen.CanvasHeight / 2 - 12) - height / 2);
        // A tall window is lifted until its lower edge is 10 above the canvas's, even if its top
        // then passes Top.
        if (place.Y - height / 2 < 10 - Screen.CanvasHeight / 2) place.Y = 10 - Screen.CanvasHeight / 2 + height / 2;
        var arrival = tweens.OfType<PositionTween>().First();
        arrival.To = place;
        // During the opening flight only the target changes; setting the position too would
        // compete with the tween.
        if (!arrival.IsPlaying) window.Owner.Position = place;
        wordsLabel.Owner.Position = new Vector2(-inner / 2, height / 2 - Padding);
        for (int i = 0; i < answers.Length; i++) answers[i].Owner.Position = new Vector2(0, height / 2 - places[i]);
        nextBtn.Owner.Position = new Vector2(width / 2 - 4, 4 - height / 2); // beside the answers: whoever hurries gives none
        LayoutSpeaker();
    }

    /// <summary>Someone with a body fills the niche down to the floor; a thing hangs in it.</summary>
    private void LayoutSpeaker()
    {
        // Needs HasBody and the portrait's size, which Refresh has ShowSpeaker set before the
        // layout.
        float x = HallLook.NicheIn(Screen.CanvasWidth), foot = -Screen.CanvasHeight / 2;
        portrait.Owner.Position = new Vector2(x, HasBody ? foot + portrait.Size.Y / 2 : 12);
        namePlate.Owner.Position = new Vector2(x, foot + 42.5f);
    }
}
