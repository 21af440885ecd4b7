/*
 * Places locked conquests on the floor as items and unlocks them by type. PreGenerate rolls for
 * one and hands it to GenerateConquer, which binds it to a free cell; ConquerItem does the
 * unlocking when it is clicked, and keeps isDroped.
 */
namespace Gorvath;

/// <summary>Conquests that the player can still find: one item in a run at most, and two for the last boss.</summary>
public static class ConquerManager
{
    /// <summary>This run has had its item.</summary>
    public static readonly FloorMark<bool> isDroped = new(false);

    public static void PreGenerate()
    {
        if (isDroped.Value) return;
        foreach (var conquest in ConquerAttribute.GetLockedListByLevel(GameData.conquerBaseMap, GameData.GetCurrentLevel()))
        {
            // The list's order matters, since the first success ends the search: with two
            // conquests at 0.5 each, the second comes up in only a quarter of cases.
            if (!CommonUtils.CheckRate(conquest.dropRate)) continue;
            GenerateConquer(conquest);
            isDroped.Value = true;
            return;
        }
    }

    /// <summary>
    /// It doesn't look at isDroped, so a direct caller can place more than one; without a usable
    /// cell nothing is placed.
    /// </summary>
    public static void GenerateConquer(ConquerAttribute conquer)
    {
        var cells = GridBase.GetUsableGridListForType(GridOccupancyType.eOccupancyAlone);
        if (cells.Count == 0 || HelpBehavior.GenerateThing(cells, "conquer") is not { } placed) return;
        placed.maskGrid.bindType = MaskGridBindType.eConquer;
        placed.objInst.Name = ConquerItem.GetConquerObjName((int)placed.matrixPos.X, (int)placed.matrixPos.Y);
        var item = placed.objInst.Need<ConquerItem>();
        (item.type, item.sprite.SpriteName) = (conquer.type, conquer.spriteName);
        DMSystem.debugStr += $"Conquer =>{conquer.name}\n";
    }

    /// <summary>False when nothing was to be opened.</summary>
    public static bool UnlockByType(ConquerType type)
    {
        if (GameData.conquerBaseMap?.GetValueOrDefault(type) is not { isUnlock: false } conquest) return false;
        // eUnknow stands for any mode; otherwise the run must match both the game mode and the
        // scene mode.
        if (conquest.gameMode != GameMode.eUnknow && conquest.gameMode != GameData.gameMode) return false;
        if (conquest.sceneMode != SceneMode.eUnknow && conquest.sceneMode != GameData.sceneMode) return false;
        conquest.Change2Unlock(true);
        return true;
    }
}
