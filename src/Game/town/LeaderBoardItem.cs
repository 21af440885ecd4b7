/*
 * Lays out one row of the score table, with rank, difficulty mark, hero name, stones, floor and
 * score. MainSceneLeaderBoardPanel builds the rows once, then fills them and switches them on or
 * off.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A row of the best scores.</summary>
public sealed class LeaderBoardItem : Component
{
    private const int MostStones = 4;

    public required Label rankingLabel, heroNameLabel, floorLabel, scoreLabel;
    public required Sprite hardLevelSprite;
    public required Sprite[] runeSprite;

    public static LeaderBoardItem Build(SceneObject list, float y, float width)
    {
        // The row starts inactive because its pictures are only placeholders until the panel fills
        // it.
        var row = list.AddNode("score", 0, y, isActive: false);
        row.AddFrame("frame_row", 0, 0, width, 19);
        // Texts hang from the row's edges, but the stones stand at a fixed 18, 31, 44 and 57 from
        // its middle.
        float left = -width / 2, right = -left;
        return row.Add(new LeaderBoardItem
        {
            rankingLabel = row.AddText("", TextKind.Small, left + 10, 0, TextAlign.Left),
            hardLevelSprite = row.AddSprite("level_mark_1", left + 38, 0, 14, 14),
            heroNameLabel = row.AddText("", TextKind.Name, left + 54, 0, TextAlign.Left),
            runeSprite = [.. Enumerable.Range(0, MostStones).Select(place => row.AddSprite("morvane_little_01", 18 + place * 13, 0, 13, 13))],
            floorLabel = row.AddText("", TextKind.Name, right - 92, 0, TextAlign.Right),
            scoreLabel = row.AddText("", TextKind.Value, right - 12, 0, TextAlign.Right),
        });
    }
}
