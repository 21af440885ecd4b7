using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The cover of a cell. Opening one by a click is the player's turn.</summary>
public sealed partial class MaskGrid : GridBase
{
    private const string Prefix = "mask_";

    /// <summary>A click opens a cover whatever its state.</summary>
    public static bool isDestoryPalaceEnabled;

    public GridState gridState = GridState.eMask;

    /// <summary>What it goes back to when it is no longer held shut.</summary>
    public GridState preState;

    /// <summary>What lies below, hidden until the cover opens.</summary>
    public SceneObject? bindObject;
    public MaskGridBindType bindType;

    /// <summary>The next opening is no turn.</summary>
    public bool isMultiGrid;
    public required Sprite maskSprite;

    /// <summary>Chains over a cover that is held shut; they tighten when somebody tries.</summary>
    public required ScaleTween maskTweenScale;

    /// <summary>Marks of what was found out about it.</summary>
    public readonly List<SceneObject> clearObjs = [];

    /// <summary>On the wall beside it, and lit when it opens.</summary>
    public SceneObject? torch;

    /// <summary>Clicked, and not gone yet.</summary>
    private bool isOpening;

    static MaskGrid() => GameData.onClearByLevel += static () => isDestoryPalaceEnabled = false;

    public static string GetGridObjName(int row, int col) => CellNames.Of(Prefix, row, col);

    /// <summary>Null when the cell is open.</summary>
    public static MaskGrid? GetMaskGrid(int row, int col) => SceneObject.Find(GetGridObjName(row, col))?.Get<MaskGrid>();

    public static Vector2 Det2Pos(int row, int col) => GetPositionInGameScene(row, col);

    /// <summary>The cell at a place on the board.</summary>
    public static Vector2 Pos2Det(Vector2 pos)
    {
        var (left, top) = Origin;
        return new Vector2(MathF.Round((top - pos.Y) / GameMacro.gridHeight), MathF.Round((pos.X - left) / GameMacro.gridWidth));
    }

    /// <summary>Changes the state and shows it.</summary>
    public void Show(GridState state)
    {
        gridState = state;
        ChangeMask(state);
    }

    public void ChangeMask(GridState state)
    {
        if (state is not (GridState.eMask or GridState.eUnblock or GridState.eBlock)) return;
        maskSprite.SpriteName = state switch { GridState.eMask => "cover_far", GridState.eUnblock => "cover_near", _ => "cover_held" };
        maskTweenScale.Owner.SetActive(state == GridState.eBlock);
        if (state == GridState.eBlock) Shake();
    }

    public void RemoveBindObject() => (bindObject, bindType) = (null, MaskGridBindType.eUnknow);

    public void SetSelfDisappear()
    {
        Owner.SetActive(false);
        clearObjs.ForEach(static mark => mark.Destroy());
        clearObjs.Clear();
    }

    public override void OnCursorOn()
    {
        if (gridState == GridState.eUnblock) maskSprite.SpriteName = "cover_hover";
    }

    public override void OnCursorOff()
    {
        base.OnCursorOff();
        if (gridState == GridState.eUnblock) maskSprite.SpriteName = "cover_near";
    }

    protected override void OnCreated() => occupancyType = GridOccupancyType.eOccupancyNone;

    /// <summary>A change of view ends the task that was opening it: then a click has to do it.</summary>
    protected override void OnEnabled()
    {
        if (!isOpening) return;
        isOpening = isMultiGrid = false;
        Show(GridState.eUnblock);
    }

    private void Shake()
    {
        maskTweenScale.Reset();
        maskTweenScale.PlayForward();
    }
}
