/*
 * Shows a chasm of one of two looks that answers both clicks only with text and clears the cells
 * around it through the base's OpenAround. In eDownthrow mode it also switches off the tile on its
 * cell, 0.6 seconds after it starts.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A hole in the floor.</summary>
public sealed class FloorBroken() : TerrainItem(TerrainType.eChasm)
{
    private const float FallSeconds = 0.6f;

    public override void OnLeftClick() => Refuse(Localization.Get("bt_floor_broken_detail"));

    public override void OnRightClick() => CommonTooltip.Instance?.ShowHintTip(
        true, Localization.Get("bt_floor_broken"), Localization.Get("bt_floor_broken_detail"), Localization.Get("cm_confirm"));

    protected override void OnCreated() => sprite.SpriteName = Chance.Looks.Range(0, 2) == 0 ? "chasm" : "chasm_2";

    protected override void OnStarted()
    {
        if (GameData.gameMode == GameMode.eDownthrow && TileGrid.FindTileGrid(matrixPos) is { } tile) Run(TakeAlong(tile));
        base.OnStarted();
        AudioManager.GetInstance()?.PlayFloorBrokenSound();
    }

    /// <summary>Where the dungeon caves in, nothing can be put on the cell any more.</summary>
    private static IEnumerator<Wait> TakeAlong(TileGrid tile)
    {
        // The wait comes first, so the tile stays for a moment while the hole is already there.
        yield return Wait.Seconds(FallSeconds);
        tile.OrNone()?.Owner.SetActive(false);
    }
}
