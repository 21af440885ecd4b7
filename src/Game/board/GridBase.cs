using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Whatever stands on a cell: covers, tiles, objects, actors. A cell is (row, column) from the upper left, kept as x and y.
/// Subclasses run the base's hooks first.
/// </summary>
public partial class GridBase : Component, IPointerTarget
{
    /// <summary>The size of a cell under a pressed button.</summary>
    private const float Pressed = 0.94f;

    private static double mClickTime = -1;

    /// <summary>A second click on any cell within so many seconds is none. Only at the carnival it pays to be quick.</summary>
    private static double ClickPause => GameData.curSceneType == SceneType.eSubCarnival ? 0 : 0.25;

    public Vector2 matrixPos;
    public GridOccupancyType occupancyType = GridOccupancyType.eOccupancyAlone;

    public Vector2 MatrixPos { get => matrixPos; set => matrixPos = value; }
    public int Row => (int)matrixPos.X;
    public int Col => (int)matrixPos.Y;

    /// <summary>Its board is shown; it may be hidden itself, or dead.</summary>
    public bool IsHere => Owner.Parent is { IsShown: true };

    /// <summary>The centre of a cell, in the units of the board.</summary>
    public static Vector2 GetPositionInGameScene(int row, int col)
    {
        var (left, top) = Origin;
        return new Vector2(left + col * GameMacro.gridWidth, top - row * GameMacro.gridHeight);
    }

    protected static (int Left, int Top) Origin => GameData.curSceneType == SceneType.eMain
        ? (GameMacro.layoutLeftOrigin, GameMacro.layoutTopOrigin)
        : (GameMacro.layoutSubSceneLeftOrigin, GameMacro.layoutSubSceneTopOrigin);

    /// <summary>No cell answers clicks for a moment, as after one.</summary>
    public static void HoldClicks() => mClickTime = Clock.Time;

    /// <summary>Uses the object.</summary>
    public virtual void OnLeftClick() { }

    public virtual void OnCursorOn() { }

    public virtual void OnCursorOff() => CustomCursor.Instance.Type = CustomCursorType.eNormal;

    /// <param name="button">Of the pointer: 0 uses the object, 1 tells about it.</param>
    public virtual void OnClick(int button)
    {
        if (Math.Abs(Clock.Time - mClickTime) <= ClickPause) return;
        mClickTime = Clock.Time;
        if (button == Input.LeftButton) OnLeftClick();
        else if (button == Input.RightButton) OnRightClick();
    }

    void IPointerTarget.OnPointerClick(int button) => OnClick(button);

    void IPointerTarget.OnPointerPress(bool isDown) => Owner.Scale = new Vector2(isDown ? Pressed : 1);

    void IPointerTarget.OnPointerHover(bool isOver)
    {
        if (isOver) OnCursorOn();
        else OnCursorOff();
    }

    bool IPointerTarget.OnPointerLongPress()
    {
        OnRightClick();
        CustomCursor.Instance.Type = CustomCursorType.eNormal;
        return true;
    }

    /// <summary>Brings it to another cell, where it is found by the name of that cell.</summary>
    public void MoveTo(Vector2 cell)
    {
        MatrixPos = cell;
        Owner.Name = CellNames.Of(Owner.Name.TrimEnd("0123456789".ToCharArray()), Row, Col);
        FitPosition();
    }

    public virtual void FitPosition() => Owner.Position = GetPositionInGameScene(Row, Col);
}
