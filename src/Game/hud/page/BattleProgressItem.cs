/*
 * Draws one floor of the way from its level and stars, once, when the component starts.
 * FloorProgress instead sets the level and calls ChangeToMark, which turns the item into the
 * hero's mark; the start then leaves the item of the current level alone.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A floor on the way down: the stones that were found there, or the mark of the hero.</summary>
public sealed class BattleProgressItem : Component
{
    public required Sprite[] icons;
    public required Label label;
    public SceneStarType[] stars = new SceneStarType[3];
    public int level = 1;

    /// <summary>The hero is here.</summary>
    public void ChangeToMark()
    {
        // Only the middle icon stays, so icons needs at least two entries.
        for (int i = 0; i < icons.Length; i++) icons[i].Owner.SetActive(i == 1);
        icons[1].SpriteName = "mark";
        label.Text = $"{level}";
    }

    protected override void OnStarted()
    {
        // Otherwise the stars would overwrite the mark.
        if (level == GameData.GetCurrentLevel()) return;
        // Both arrays are read by one index, so icons must not be longer than stars.
        for (int i = 0; i < icons.Length; i++)
        {
            if (stars[i] == SceneStarType.eUnknow) icons[i].Owner.SetActive(false);
            else icons[i].SpriteName = stars[i] switch
            {
                SceneStarType.eGold => "star_3",
                SceneStarType.eSilver => "star_2",
                SceneStarType.eCopper => "star_1",
                _ => icons[i].SpriteName,
            };
        }
        label.Text = Array.TrueForAll(stars, static star => star == SceneStarType.eUnknow) ? "" : $"{level}";
    }
}
