/*
 * Turns gamepad input into moves of a cell cursor and into clicks. ProcessJoyStickInput moves the
 * cursor first, so a button pressed in the same call acts on the new cell. Use then sends the
 * button to a skill, a prop or the cell under the cursor, and Cancel takes back a choice.
 * FitGridSelectSpritePos sets sprite and cell together, so moves should go through it.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// Playing with a gamepad: a cursor moves from cell to cell.
public sealed partial class GorvathScene
{
    public readonly Sprite gridSelectedSprite;

    /// <summary>
    /// X is the row and Y the column.
    /// </summary>
    private Vector2 mGridSelectedMatrix;

    public void ProcessJoyStickInput()
    {
        if (GameControl.GetInstance() is not { } pad) return;
        MoveGridSelectSprite(pad.GetButtonDown(JoyStickControl.LeftStickX), pad.GetButtonDown(JoyStickControl.LeftStickY));
        // The bumper wins when both are held, so a press never uses a skill and a prop at once.
        bool isSkill = Input.PadAxis(JoyStickControl.RightBumper) != 0, isProp = !isSkill && Input.PadAxis(JoyStickControl.RightTrigger) != 0;
        bool IsPressed(string button) => pad.GetButtonDown(button) > 0;
        if (IsPressed(JoyStickControl.A)) Use(isSkill, isProp, 2, Input.LeftButton);
        else if (IsPressed(JoyStickControl.Y)) Use(isSkill, isProp, 0, Input.RightButton);
        else if (IsPressed(JoyStickControl.X)) Use(isSkill, isProp, 1, null);
        else if (IsPressed(JoyStickControl.B)) Cancel();
        else if (IsPressed(JoyStickControl.Start)) CommonTooltip.Instance?.ShowSetting(true, false);
    }

    private static void Cancel()
    {
        // One press takes back one thing: the skill, else the prop. The backpack opens only when
        // neither is selected.
        if (SkillUI.GetCurrentSkill() != null) SkillUI.ClearSelectSkill();
        else if (PropUI.GetCurrentSkill() != null) PropUI.ClearSelectProp();
        else BackpackInit.Show(BackpackType.eBackpack);
    }

    private void Use(bool isSkill, bool isProp, int slot, int? button)
    {
        if (isSkill) SkillUI.GetUseableSkillAtIndex(slot)?.OnLeftClick();
        else if (isProp) PropUIManager.GetUseablePropAtIndex(slot)?.OnLeftClick();
        else if (button is { } click && Below() is { } target) Pointer.Click(target, click);
    }

    /// <summary>What a click at the cursor would reach: the cover, or what stands there.</summary>
    private SceneObject? Below()
    {
        var (row, col) = ((int)mGridSelectedMatrix.X, (int)mGridSelectedMatrix.Y);
        // The cover comes first, so what lies under it is not reached while it is there.
        return MaskGrid.GetMaskGrid(row, col)?.Owner ?? Pointer.At(gridSelectedSprite.Owner.WorldPosition);
    }

    private void MoveGridSelectSprite(float xAxis, float yAxis)
    {
        if (xAxis == 0 && yAxis == 0) return;
        // Up lowers the row. The added gridRows keeps the remainder from going negative: with 5
        // rows, up from row 0 gives (0 - 1 + 5) % 5 = 4, and down from row 4 gives 0.
        int row = ((int)mGridSelectedMatrix.X - MathF.Sign(yAxis) + GameMacro.gridRows) % GameMacro.gridRows;
        int col = ((int)mGridSelectedMatrix.Y + MathF.Sign(xAxis) + GameMacro.gridCols) % GameMacro.gridCols;
        FitGridSelectSpritePos(new Vector2(row, col));
    }

    private void FitGridSelectSpritePos(Vector2 cell)
    {
        gridSelectedSprite.Owner.Position = GridBase.GetPositionInGameScene((int)cell.X, (int)cell.Y);
        mGridSelectedMatrix = cell;
    }

    private void ShowCursor()
    {
        // Without a gamepad the cursor is hidden, yet it is still placed on the entry.
        gridSelectedSprite.Owner.SetActive(GameData.GetUIControlType() == UIControlType.eJoyStick);
        FitGridSelectSpritePos(GameData.entryVector);
    }
}
