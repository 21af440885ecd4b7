/*
 * Shows the best local scores in a fixed set of rows, with a button that asks SteamWork for the
 * leaderboard. The menu calls Show, which activates the panel, reads the scores through
 * GetDataFromLocal and scrolls back to the top. Rows are never created or removed after Build:
 * Fill writes those that have a score and the others are hidden.
 */
using System.Globalization;
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The ten best runs of this player.</summary>
public sealed class MainSceneLeaderBoardPanel : JoyStickComponent, IJoyStickPanel
{
    private const int Rows = 10;
    private const float Width = 410, Height = 300, RowHeight = 21;

    public MainScene mainScene = null!;
    public required LeaderBoardItem[] boardItems;
    public required ScrollView scroll;
    public required UIButton backBtn;
    public required Label emptyLabel;

    public static MainSceneLeaderBoardPanel Build(SceneObject scene)
    {
        // Filled by the return below; the back buttons capture the variable and read it only when
        // clicked.
        MainSceneLeaderBoardPanel panel = null!;
        var (holder, window) = SceneWindow.Build(scene, "leaderboard_panel", Width, Height, "cm_leaderboards", () => panel.OnBackBtnClick());
        var list = window.AddNode("list", 0, 2).Add(new ScrollView { ViewSize = new Vector2(Width - 20, Rows * RowHeight) });
        // The rows are spread evenly around the middle of this node: with ten rows of 21 units,
        // place 0 stands at (5 - 0 - 0.5) * 21 = 94.5 and place 9 at -94.5.
        var content = list.Owner.AddNode("content");
        window.AddButton("cm_by_difficulty", -56, -Height / 2 + 22, OnLeaderBoardBtnClick);
        return panel = holder.Add(new MainSceneLeaderBoardPanel
        {
            scroll = list,
            boardItems = [.. Enumerable.Range(0, Rows).Select(place =>
                LeaderBoardItem.Build(content, (Rows / 2 - place - 0.5f) * RowHeight, Width - 2 * UI.Padding))],
            emptyLabel = window.AddText("at_no_scores", TextKind.Body, 0, 10),
            backBtn = window.AddPlate("cm_back", 56, -Height / 2 + 22, () => panel.OnBackBtnClick()),
        });
    }

    /// <summary>
    /// Any mode other than eNightmare and eHell gets the first mark.
    /// </summary>
    public static string GetSceneModeSpriteName(SceneMode mode) => mode switch
    {
        SceneMode.eNightmare => "level_mark_2",
        SceneMode.eHell => "level_mark_3",
        _ => "level_mark_1",
    };

    public void Show()
    {
        Owner.SetActive(true);
        GetDataFromLocal();
        scroll.ResetOffset();
    }

    public void GetDataFromLocal()
    {
        // No list counts as an empty one, which hides the rows and shows the label for no scores.
        var rows = BattleScoresAttribute.GetBattleScoresList(Rows) ?? [];
        for (int i = 0; i < boardItems.Length; i++)
        {
            // Rows are reused, so those beyond the list must be switched off, or they would keep
            // an earlier score.
            boardItems[i].Owner.SetActive(i < rows.Count);
            if (i < rows.Count) Fill(boardItems[i], rows[i], i + 1);
        }
        emptyLabel.Owner.SetActive(rows.Count == 0);
    }

    /// <summary>The boards of each difficulty.</summary>
    public static void OnLeaderBoardBtnClick() => SteamWork.GetLeaderboardData("QVX", LeaderboardType.eGlobal, 100);

    public void OnBackBtnClick() => mainScene.ShowMenu();

    public void ProcessJoyStickInput()
    {
        var pad = GameControl.GetInstance();
        // Without a pad the comparison with null is false, so nothing is clicked.
        if (pad?.GetButtonDown(JoyStickControl.A) > 0 || pad?.GetButtonDown(JoyStickControl.B) > 0) backBtn.JoyStickClick();
    }

    protected override JoyStickPanelPriority Band => JoyStickPanelPriority.eToolTip;

    private static void Fill(LeaderBoardItem item, BattleScoresAttribute row, int rank)
    {
        item.rankingLabel.Text = rank.ToString("D2", CultureInfo.InvariantCulture);
        // A hero id that finds no hero leaves the name empty and the rest of the row intact.
        item.heroNameLabel.Text = HeroDatabase.GetHeroById(row.heroId)?.actorName ?? "";
        item.floorLabel.Text = string.Format(Localization.Get("at_floor"), row.level);
        item.scoreLabel.Text = $"{row.scores}";
        item.hardLevelSprite.SpriteName = GetSceneModeSpriteName(row.sceneMode);
        // Each missing step, be it the map, the entry or its list, ends in an empty list, so the
        // row simply shows no stones.
        var stones = GameData.conquerBaseMap?.GetValueOrDefault(row.conquerType)?.mvList ?? [];
        for (int k = 0; k < item.runeSprite.Length; k++)
        {
            // Stones beyond the row's four pictures are left out, and spare pictures are hidden.
            item.runeSprite[k].Owner.SetActive(k < stones.Count);
            if (k < stones.Count) item.runeSprite[k].SpriteName = MorvaneMono.GetMorvaneSpriteName(stones[k].mainType, stones[k].subType, isLittle: true);
        }
    }
}
