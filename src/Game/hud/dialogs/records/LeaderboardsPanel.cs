/*
 * Shows one board of scores for each of three difficulties, side by side. Build makes only the
 * window and an empty node; Begin clears that node and lets AddBoard write the entries from
 * GameService.Awards anew, so each opening shows what is stored by then.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The best scores of each difficulty.</summary>
public sealed class LeaderboardsPanel : CommonTooltipPanelBase
{
    private const float Width = 500, Height = 304, ColumnWidth = 144, Gap = 19, RowHeight = 18;

    /// <summary>
    /// The order is that from left to right. Begin places them at -163, 0 and 163, which is centred
    /// for exactly three.
    /// </summary>
    private static readonly SceneMode[] Modes = [SceneMode.eNormal, SceneMode.eNightmare, SceneMode.eHell];

    public required SceneObject boards;

    public static SceneObject Build()
    {
        var window = UI.Window("leaderboards", Width, Height, "cm_by_difficulty", static () => CommonTooltip.Instance?.ShowLeaderboards(false));
        window.Add(new LeaderboardsPanel { boards = window.AddNode("boards") });
        return window;
    }

    public override void Begin()
    {
        // A copy again, as the children go while the loop runs.
        foreach (var board in boards.Children.ToArray()) board.Destroy();
        for (int i = 0; i < Modes.Length; i++) AddBoard(Modes[i], boards.AddNode($"{Modes[i]}", (i - 1) * (ColumnWidth + Gap), 0));
        base.Begin();
    }

    private static void AddBoard(SceneMode mode, SceneObject board)
    {
        const float top = Height / 2 - 54, left = -ColumnWidth / 2;
        var name = board.AddText(GameOverUI.NameOf(mode), TextKind.Heading, 10, top);
        // Placed by the measured width of the name, which therefore has to be made first.
        board.AddSprite($"level_mark_{(int)mode}", -name.Size.X / 2 - 6, top, 18, 18);
        // A board that was never stored is treated like an empty one and gets the note instead of
        // rows.
        var entries = GameService.Awards.leaderboards.GetValueOrDefault(GameService.BoardId(mode)!) ?? [];
        if (entries.Count == 0) board.AddParagraph("at_no_scores", TextKind.Small, 0, top - 24, ColumnWidth, TextAlign.Center);
        foreach (var entry in entries)
        {
            // The rank decides the height, not the place in the list: rank 1 stands at 98 - 8 - 18
            // = 72, and two entries of one rank would cover each other.
            float y = top - 8 - RowHeight * entry.rankIndex;
            board.AddText($"{entry.rankIndex}", TextKind.Small, left + 10, y, TextAlign.Right);
            // A hero who is not found leaves the name empty, but the row stays.
            board.AddText(HeroDatabase.GetHeroById((int)entry.heroType)?.actorName ?? "", TextKind.Name, left + 16, y, TextAlign.Left);
            board.AddText(string.Format(Localization.Get("at_floor"), entry.reachedLevel), TextKind.Small, left + 96, y, TextAlign.Center);
            board.AddText($"{entry.scores}", TextKind.Value, -left, y, TextAlign.Right);
        }
    }
}
