/*
 * Assembles the prepare window: a prop list with a switch button and places, a god list with its
 * own button, and a way back. Build creates both sub-panels first and the panel that holds them
 * last, so the click handlers reach them through a captured variable. The two choices are stored
 * at different times: the god when selectBtn is clicked, the props only when the window is left
 * through OnBackBtnClick.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The frame around props and gods for the next run. No entry of the menu opens it: nothing reads what is chosen here.</summary>
public sealed class MainScenePreparePanel : Component
{
    /// <summary>
    /// Left and Right are the middles of two columns. A list is 228 wide, so the left one covers
    /// -233 to -5 and the right one 5 to 233, inside a window from -250 to 250.
    /// </summary>
    private const float Width = 500, Height = 330, Left = -119, Right = 119;

    public required MainScenePropPanel propPanel;
    public required MainSceneGodSelectPanel godPanel;

    public static MainScenePreparePanel Build(SceneObject root)
    {
        // The lambdas below capture this variable, not its value. It is null until the last line
        // of Build, so no handler may run before that.
        MainScenePreparePanel panel = null!;
        var (holder, window) = SceneWindow.Build(root, "prepare_panel", Width, Height, "cm_prepare", () => panel.OnBackBtnClick());
        window.AddText("cm_prepare_props", TextKind.Heading, Left, 117);
        window.AddText("cm_prepare_god", TextKind.Heading, Right, 117);
        var props = window.AddNode("props").Add(new MainScenePropPanel
        {
            table = AddList(window, Left, 0, 206, new Vector2(0, MainScenePropSelectButton.OfferHeight + 4)),
            selectPropList = [.. Enumerable.Range(0, GameMacro.propSlotNum)
                .Select(place => MainScenePropSelectButton.BuildPlace(window, Right + (place - 1) * 48, -58))],
            switchButton = window.AddButton("cm_prepare_switch", Right, -96, () => panel.propPanel.OnSwitchClick(), 136),
        });
        // The places are made before the panel exists, so they get their way back to it here. A
        // click on a place needs it.
        foreach (var place in props.selectPropList) place.propPanel = props;
        var gods = window.AddNode("gods").Add(new MainSceneGodSelectPanel
        {
            table = AddList(window, Right, 38, 130, new Vector2(0, MainSceneGodSelectButton.Height + 4)),
            selectBtn = window.AddButton("cm_choose", Right, -140, () => panel.godPanel.OnSelectBtnClick(), 96),
        });
        window.AddPlate("cm_back", Left, -140, () => panel.OnBackBtnClick());
        return panel = holder.Add(new MainScenePreparePanel { propPanel = props, godPanel = gods });
    }

    public void OnBackBtnClick()
    {
        propPanel.SaveProp();
        Owner.SetActive(false);
    }

    protected override void OnEnabled() => godPanel.RefreshView();

    private static Grid AddList(SceneObject window, float x, float y, float height, Vector2 cell)
    {
        // MainScenePropPanel searches upwards from the table for this ScrollView, so the table
        // must stay below it.
        var view = window.AddNode("view", x, y).Add(new ScrollView { ViewSize = new Vector2(MainScenePropSelectButton.OfferWidth + 2, height) });
        return view.Owner.AddNode("content").AddNode("table").Add(new Grid { PerLine = 1, CellSize = cell });
    }
}
