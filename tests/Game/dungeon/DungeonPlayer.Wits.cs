/*
 * Lets the player use equipment, magic and keys between his clicks. PlayFloor calls UseWits once
 * per pass, before it picks a target. The draws come from the same seeded choice as his targets,
 * so adding or moving one changes the whole run for a seed.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

using Key = global::Gorvath.Engine.Key;

// What makes him last longer: skills, props, souls, better equipment. He uses them by the keys, as players do.
internal sealed partial class DungeonPlayer
{
    private static readonly Key[] Keys = [Key.Q, Key.W, Key.E, Key.D1, Key.D2, Key.D3];

    public bool HasWits { get; init; }

    private void UseWits()
    {
        if (!HasWits || choice.Range(0, 3) != 0) return;
        // Loops over a copy, because worn items are replaced by null in the list; the other items
        // keep their places.
        foreach (var item in Me.itemList.ToArray())
        {
            if (item != null && Me.PutOnEquipIfNotEquiped(item)) Me.itemList[Me.itemList.IndexOf(item)] = null;
        }
        if (MagicBltUI.MagicVal >= 20 && Me.HpRate < 0.6f) Hand.Click(GameData.currentBar!.GetBelow<MagicBltUI>()!.Owner);
        var key = choice.Pick(Keys);
        last = $"key {key}";
        Input.Feed(InputEvent.KeyDown(key));
        World.Frame();
        Input.Feed(InputEvent.KeyUp(key));
        World.Run(0.3f);
        // Some keys ask for a target first. The layer is cleared at the end even if nothing was
        // picked, so it can't linger over the board.
        if (!GameData.IsDirectionLayerActiving()) return;
        List<GridBase> targets = [.. GameData.GetLayerByName(BoardLayer.Choice)!.All<GridBase>().Where(static one => one.Owner.IsShown)];
        if (targets.Count > 0) Hand.Click(choice.Pick(targets).Owner);
        World.Run(0.3f);
        GameData.ClearDirectionLayer();
    }
}
