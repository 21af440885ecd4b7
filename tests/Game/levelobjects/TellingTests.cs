/*
 * Right-clicks one thing of each kind and expects a window that describes it, while level, scene,
 * keys and the thing itself stay as they were.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class TellingTests : ThingTest
{
    public static TheoryData<string> Things =>
    [
        "portal", "key", "tomb_stone", "hint", "treasure_box_in_main_game", "blood", "morvane", "shop", "god", "cleaner_npc", "tattooist", "plant",
        "sub_scene_entry", "arena_scene_entry", "carnival_scene_entry", "sub_scene_gate", "eColumn", "boss_entry",
    ];

    /// <summary>From some there would be no way back.</summary>
    [Theory, MemberData(nameof(Things))]
    public void A_right_click_tells_and_does_nothing_else(string template)
    {
        (GameData.userKeys, GameData.isSubSceneLocked) = (1, true);
        string path = template == "boss_entry" ? GameData.GetSpriteSheetAnimationPrefabPath(template) : GameData.GetBattlePrefabPath(template);
        var thing = Templates.Instantiate(path, GameData.GetLayerByName(BoardLayer.Things));
        // A shop is given a definite type before the World runs.
        if (thing.Get<ShopGrid>() is { } trader) trader.type = ShopType.ePropShop;
        World.Run(0.5f);
        // Anything opened while the thing settled is closed, so the window found below comes from
        // the click.
        CommonTooltipPanelBase.ClearList();
        Pointer.Click(thing, Input.RightButton);
        World.Run(0.1f);
        var window = Assert.IsType<CommonTooltipBattleItem>(CommonTooltipPanelBase.currentPanel).Owner;
        string[] told = [.. window.All<Label>().Where(static label => label.IsOn).Select(static label => label.Text)];
        // At least two labels must be on, none of them empty; an underscore would betray a text
        // key shown in place of its translation, such as at_god_is_yours.
        Assert.True(told.Length > 1 && !Array.Exists(told, static text => text.Contains('_') || text == ""), string.Join(", ", told));
        // Waits long enough for a delayed departure or pickup to show itself in the state compared
        // below.
        World.Run(4);
        Assert.Equal((12, SceneType.eMain, 1, true), (GameData.GetCurrentLevel(), GameData.curSceneType, GameData.userKeys, thing.IsShown));
    }
}
