using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// The dark over the board: black where nobody has been, dim beside an opened cell, clear on it. It is a small picture
/// stretched over the cells, so that its edges are soft.
/// </summary>
public sealed class MaskControl : Component
{
    private const float PixelsPerUnit = 0.125f;
    private const int textureWidth = 512, textureHeight = 384;

    private static readonly Color openedColor = new(0, 0, 0, 0), maskColor = new(27, 22, 28, 179), defaultMaskColor = new(0, 0, 0, 255);

    private static MaskControl? current;

    public required TextureView maskTexture;

    /// <summary>A side level puts the floor's aside and back.</summary>
    public PixelTexture? doneTexture;
    public bool[,] maskMatrix = new bool[0, 0];

    /// <summary>Null outside a level.</summary>
    public static MaskControl? instance => current.OrNone();

    public static int ChangeToLowSize(float size) => (int)(size * PixelsPerUnit);

    /// <summary>A new floor.</summary>
    public void Reset()
    {
        Begin();
        maskTexture.Texture = doneTexture;
    }

    /// <summary>A new side level.</summary>
    public void ResetEx(bool isDisplay)
    {
        Begin();
        maskTexture.Texture = isDisplay ? doneTexture : null;
        Join();
    }

    /// <summary>After a change of view.</summary>
    public void Flush()
    {
        maskTexture.Texture = doneTexture;
        Join();
    }

    /// <summary>Clears the cell and dims those around that were not cleared before.</summary>
    public void OpenGrid(int row, int col, Vector2[] unBlockGrids)
    {
        if (!IsInside(row, col) || Hero.GetCurHero() is { state: ActorState.eDied }) return;
        DrawGrid(row, col, openedColor);
        maskMatrix[row, col] = true;
        foreach (var cell in unBlockGrids) DrawGrid((int)cell.X, (int)cell.Y, maskColor);
        doneTexture?.Apply();
    }

    public void DrawGrid(int row, int col, MaskExploreType type)
    {
        DrawGrid(row, col, type switch { MaskExploreType.eOpened => openedColor, MaskExploreType.eExplore => maskColor, _ => defaultMaskColor });
        doneTexture?.Apply();
    }

    public void OpenAllMask()
    {
        doneTexture?.Fill(openedColor);
        doneTexture?.Apply();
    }

    protected override void OnCreated() => current = this;

    private void DrawGrid(int row, int col, Color color)
    {
        if (!IsInside(row, col) || maskMatrix[row, col]) return;
        var place = GridBase.GetPositionInGameScene(row, col);
        int left = ChangeToLowSize(place.X + textureWidth / 2 - GameMacro.gridWidth / 2);
        int bottom = ChangeToLowSize(place.Y + textureHeight / 2 - GameMacro.gridHeight / 2);
        RectangleDraw(left, bottom, ChangeToLowSize(GameMacro.gridWidth), ChangeToLowSize(GameMacro.gridHeight), color);
    }

    private void RectangleDraw(int left, int bottom, int width, int height, Color color)
    {
        if (doneTexture is null) return;
        for (int y = bottom; y < bottom + height; y++)
        {
            for (int x = left; x < left + width; x++) doneTexture[x, y] = color;
        }
    }

    private bool IsInside(int row, int col) => row >= 0 && col >= 0 && row < maskMatrix.GetLength(0) && col < maskMatrix.GetLength(1);

    private void Begin()
    {
        maskMatrix = new bool[GameMacro.gridRows, GameMacro.gridCols];
        doneTexture = new PixelTexture(ChangeToLowSize(textureWidth), ChangeToLowSize(textureHeight));
        doneTexture.Fill(openedColor); // around the board there is nothing to hide
        for (int row = 0; row < GameMacro.gridRows; row++)
        {
            for (int col = 0; col < GameMacro.gridCols; col++) DrawGrid(row, col, defaultMaskColor);
        }
        doneTexture.Apply();
    }

    private void Join()
    {
        if (GameData.GetLayerByName(BoardLayer.Covers) is { } layer) Owner.SetParent(layer);
    }
}
