using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Tells of an achievement at the moment when it is earned: small, at the upper edge, and nothing to click.</summary>
public sealed class AwardNotice : Component
{
    private const float Height = 24, Icon = 18, Seconds = 3.5f, Drop = 3;

    /// <summary>Units that it goes aside at once, and seconds between two looks whether it must.</summary>
    private const float Step = 8, Look = 0.25f;

    /// <summary>How much worse it is to hide what is read now than what lies behind a window.</summary>
    private const float Read = 1000;

    private static readonly Queue<AchType> earned = [];
    private static AwardNotice? shown;

    public required PositionTween arrival;
    public required Sprite ground, icon;
    public required Label label;

    /// <summary>One after the other.</summary>
    public static void Tell(AchType type)
    {
        if (!AchievementsPanel.HasText(type)) return;
        if (shown.OrNone() is null) earned.Clear();
        earned.Enqueue(type);
        if (shown.OrNone() is null) shown = Templates.Make(Build).Need<AwardNotice>();
    }

    protected override void OnCreated()
    {
        Owner.KeepAcrossScenes();
        Run(TellAll());
    }

    private static SceneObject Build()
    {
        var root = new SceneObject("award_notice") { Layer = UI.DialogLayer + 1 };
        root.Add<Panel>();
        var ground = root.AddFrame("frame_toast", 0, 0, 100, Height);
        ground.Owner.Add<BeingRead>();
        root.Add(new AwardNotice
        {
            arrival = root.Add(new PositionTween { Duration = 0.2f, Easing = Easing.Out }),
            ground = ground,
            icon = root.AddSprite("", 0, 0, Icon, Icon),
            label = root.AddText("", TextKind.Body, 0, 0, TextAlign.Left),
        });
        return root;
    }

    private IEnumerator<Wait> TellAll()
    {
        while (earned.TryDequeue(out var type))
        {
            Show(type);
            for (float time = 0; time < Seconds; time += Look)
            {
                if (FindPlace() is var place && place != arrival.To.X) Arrive(place); // a window has opened
                yield return Wait.Seconds(Look);
            }
        }
        Owner.Destroy();
    }

    private void Show(AchType type)
    {
        const float edge = 11, gap = 6;
        icon.SpriteName = AchievementsPanel.NameOf(type);
        label.Text = string.Format(Localization.Get("at_achievement"), Localization.Get(AchievementsPanel.NameOf(type)));
        ground.Width = 2 * edge + Icon + gap + label.Width;
        icon.Owner.Position = new Vector2(edge + (Icon - ground.Width) / 2, 0);
        label.Owner.Position = new Vector2(edge + Icon + gap - ground.Width / 2, 0);
        Arrive(FindPlace());
    }

    private void Arrive(float x)
    {
        arrival.To = new Vector2(x, (Screen.CanvasHeight - Height) / 2 - Drop);
        arrival.From = arrival.To + new Vector2(0, Drop);
        arrival.Reset();
        arrival.PlayForward();
    }

    /// <summary>In the middle, or as near to it as it hides no heading, or else the least of it.</summary>
    private float FindPlace()
    {
        float y = (Screen.CanvasHeight - Height) / 2 - Drop, most = MathF.Max((Screen.CanvasWidth - ground.Width) / 2 - Drop, 0);
        var words = World.Roots.Where(root => root != Owner).SelectMany(static root => root.All<Label>())
            .Where(label => label.IsOn && label.Text != "" && label.CanvasBounds.Top > y - Height)
            .Where(static label => label.Owner.GetAbove<PositionTween>() is not { IsPlaying: true }) // its page only slides past
            .Select(static label => (Place: label.CanvasBounds, Weight: IsBehind(label) ? 1 : Read)).ToList();
        return Enumerable.Range(0, (int)(most / Step) + 1).SelectMany(static steps => (float[])[steps * Step, -steps * Step]).MinBy(Hidden);

        float Hidden(float x)
        {
            var place = Box.Around(new Vector2(x, y), ground.Size);
            return words.Sum(word => word.Place.Cut(place) is { IsEmpty: false } cut ? cut.Width * cut.Height * word.Weight : 0);
        }
    }

    /// <summary>Another window lies over it.</summary>
    private static bool IsBehind(Label label) => Pointer.At(label.CanvasBounds.Center) is { } top && top.Root != label.Owner.Root;
}
