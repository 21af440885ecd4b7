using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Tells of an achievement at the moment when it is earned: small, at the upper edge, and nothing to click.</summary>
public sealed class AwardNotice : Component
{
    private const float Height = 24, Icon = 18, Seconds = 3.5f, Drop = 3;

    /// <summary>Units that it goes aside at once, and seconds between two looks whether it must.</summary>
    private const float Step = 8, Look = 0.25f;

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
            float found = arrival.To.X;
            for (float time = 0; time < Seconds; time += Look)
            {
                float place = FindPlace();
                if (place == found && place != arrival.To.X) Arrive(place); // a window has opened, and not only passed by
                found = place;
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

    /// <summary>In the middle, or as near to it as it hides no heading, or the least of them.</summary>
    private float FindPlace()
    {
        float y = (Screen.CanvasHeight - Height) / 2 - Drop, most = (Screen.CanvasWidth - ground.Width) / 2 - Drop;
        var words = World.Roots.Where(root => root != Owner).SelectMany(static root => root.All<Label>())
            .Where(static label => label.IsOn && label.Text != "").Select(static label => label.CanvasBounds).Where(place => place.Top > y - Height).ToList();
        var (best, least) = (0f, float.MaxValue);
        for (float aside = 0; aside < most; aside += Step)
        {
            foreach (float x in (float[])[aside, -aside])
            {
                var place = Box.Around(new Vector2(x, y), ground.Size);
                float hidden = words.Sum(one => one.Cut(place) is { IsEmpty: false } cut ? cut.Width * cut.Height : 0);
                if (hidden < least) (best, least) = (x, hidden);
            }
        }
        return best;
    }
}
