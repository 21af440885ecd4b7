/*
 * Lists the achievements that have a text, in two columns that scroll, with a count of the earned
 * ones. Build makes the frame once; Begin throws the old rows away and makes new ones, so that
 * what was earned meanwhile shows at the next opening. Stick and wheel move the list, and the
 * slider is set after it at each step.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>All achievements, and how to earn them. The earned ones shine.</summary>
public sealed class AchievementsPanel : CommonTooltipPanelBase
{
    private const float Width = 470, Height = 320, RowHeight = 36, ListHeight = Height - 54;
    private const int Columns = 2;

    public required ScrollView list;
    public required Slider slider;
    public required Label countLabel;

    public static SceneObject Build()
    {
        var window = UI.Window("achievements", Width, Height, "cm_achievements", static () => CommonTooltip.Instance?.ShowAchievements(false));
        var list = window.AddNode("list", -8, -18).Add(new ScrollView { ViewSize = new Vector2(Width - 32, ListHeight) });
        var slider = window.AddScrollBar(list, Width / 2 - 15, -18, ListHeight - 8);
        window.Add(new AchievementsPanel
        {
            list = list,
            slider = slider,
            countLabel = window.AddText("", TextKind.Value, Width / 2 - 48, Height / 2 - 20, TextAlign.Right),
        });
        return window;
    }

    public override void Begin()
    {
        // Goes over a copy, because destroying a row may change Children during the loop.
        foreach (var row in list.Content.Children.ToArray()) row.Destroy();
        // False sorts before true, so the earned ones come first; the sort is stable and keeps the
        // order of the numbers within both groups.
        var all = Enum.GetValues<AchType>().Where(HasText).OrderBy(static type => !GameService.IsUnlocked(type)).ToList();
        // The remainder picks the side, -109.5 or 109.5, and whole division the row: entry 5
        // stands on the right at -72.
        for (int i = 0; i < all.Count; i++)
            AddRow(list.Content, all[i], (i % Columns - 0.5f) * (Width / 2 - 16), -RowHeight * (i / Columns));
        countLabel.Text = $"{all.Count(GameService.IsUnlocked)} / {all.Count}";
        base.Begin();
        list.ResetOffset();
    }

    public override bool DoCommonTooltipStickInput()
    {
        if (base.DoCommonTooltipStickInput()) return true;
        // No control, no press and a press of zero all count as not handled.
        if (GameControl.GetInstance()?.GetButtonDown(JoyStickControl.LeftStickY) is not { } way || way == 0) return false;
        list.OnWheel(way);
        return true;
    }

    protected override void OnStep() => slider.Value = list.Share.Y;

    /// <summary>Some numbers have no achievement.</summary>
    internal static bool HasText(AchType type) => Localization.Get(NameOf(type)) != NameOf(type);

    /// <summary>
    /// One name serves as text key, sprite and node; value 0 gives "ach_1". HasText relies on a
    /// missing text coming back as its key.
    /// </summary>
    internal static string NameOf(AchType type) => $"ach_{(int)type + 1}";

    private static void AddRow(SceneObject content, AchType type, float x, float y)
    {
        // The row's node is the middle of its column, so contents start at 20 - 117.5 = -97.5 from
        // it.
        const float left = 20 - Width / 4;
        bool isUnlocked = GameService.IsUnlocked(type);
        var row = content.AddNode(NameOf(type), x, y);
        row.AddSprite(NameOf(type) + (isUnlocked ? "" : "_off"), left + 6, 0);
        var name = row.AddText(NameOf(type), TextKind.Value, left + 28, 7, TextAlign.Left);
        if (!isUnlocked) name.Look = name.Look with { Color = UI.Quiet };
        row.AddParagraph(NameOf(type) + "_how", TextKind.Small, left + 28, 1.5f, Width / 2 - 66);
    }
}
