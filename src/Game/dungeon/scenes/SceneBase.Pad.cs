/*
 * Turns gamepad input into the clicks that the mouse would make on the board. From OnEnabled to
 * OnDisabled the scene is registered as a panel with GameControl, and ProcessJoyStickInput moves
 * the cursor first, then acts on one button at most. Cells hold the row in X and the column in Y.
 * ShowCursor, run in each OnStep, switches the sprite with the control type, and Use clicks only
 * while that sprite is on.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// Playing with a gamepad: a cursor moves from cell to cell. It is seen for as long as the player holds the pad.
public abstract partial class SceneBase<T> : IJoyStickPanel
{
    public readonly Sprite gridSelectedSprite;

    /// <summary>Null until the cursor is first needed: it begins where the hero came in.</summary>
    private Vector2? mGridSelectedMatrix;

    private Vector2 Selected => mGridSelectedMatrix ?? GameData.entryVector;

    protected override void OnEnabled() => GameControl.GetInstance()?.RegistPanel(this, JoyStickPanelPriority.eScene);

    protected override void OnDisabled() => GameControl.GetInstance()?.UnRegistPanel(this);

    public void ProcessJoyStickInput()
    {
        if (GameControl.GetInstance() is not { } pad) return;
        MoveGridSelectSprite(pad.GetButtonDown(JoyStickControl.LeftStickX), pad.GetButtonDown(JoyStickControl.LeftStickY));
        // The bumper wins when both are held, so at most one of the two flags is true.
        bool isSkill = Input.PadHeld(JoyStickControl.RightBumper), isProp = !isSkill && Input.PadAxis(JoyStickControl.RightTrigger) != 0;
        bool IsPressed(string button) => pad.GetButtonDown(button) > 0;
        if (IsPressed(JoyStickControl.A)) Use(isSkill, isProp, 2, Input.LeftButton);
        else if (IsPressed(JoyStickControl.Y)) Use(isSkill, isProp, 0, Input.RightButton);
        else if (IsPressed(JoyStickControl.X)) Use(isSkill, isProp, 1, null);
        else if (IsPressed(JoyStickControl.B)) Cancel();
        else if (IsPressed(JoyStickControl.Start)) CommonTooltip.Instance?.ShowSetting(true, withButtons: true); // there is no other way out for this hand
    }

    private static void Cancel()
    {
        if (SkillUI.GetCurrentSkill() != null) SkillUI.ClearSelectSkill();
        else if (PropUI.GetCurrentSkill() != null) PropUI.ClearSelectProp();
        else BackpackInit.Show(BackpackType.eBackpack);
    }

    private void Use(bool isSkill, bool isProp, int slot, int? button)
    {
        // With a modifier held, a slot that yields null does nothing and does not fall through to
        // a click on the cell. X passes no button, so without a modifier it has no effect.
        if (isSkill) SkillUI.GetUseableSkillAtIndex(slot)?.OnLeftClick();
        else if (isProp) PropUIManager.GetUseablePropAtIndex(slot)?.OnLeftClick();
        else if (button is { } click && gridSelectedSprite.IsOn && Pointer.At(gridSelectedSprite.Owner.WorldPosition) is { } target)
        {
            if (click == Input.LeftButton && Newcomer.Holds(target)) UI.Refuse(target, isSilent: true); // too soon, as for the mouse
            else Pointer.Click(target, click);
        }
    }

    private void MoveGridSelectSprite(float xAxis, float yAxis)
    {
        if (xAxis == 0 && yAxis == 0) return;
        // The size is added first because % keeps the sign in C#: with 8 rows, a step up from row
        // 0 gives (0 - 1 + 8) % 8 = 7. Rows count downward, hence the minus.
        int row = ((int)Selected.X - MathF.Sign(yAxis) + GameMacro.gridRows) % GameMacro.gridRows;
        int col = ((int)Selected.Y + MathF.Sign(xAxis) + GameMacro.gridCols) % GameMacro.gridCols;
        FitGridSelectSpritePos(new Vector2(row, col));
    }

    private void FitGridSelectSpritePos(Vector2 cell)
    {
        gridSelectedSprite.Owner.Position = GridBase.GetPositionInGameScene((int)cell.X, (int)cell.Y);
        mGridSelectedMatrix = cell;
    }

    private void ShowCursor()
    {
        bool isPad = GameData.GetUIControlType() == UIControlType.eJoyStick;
        // Goes on only when the control type has changed. The first change also stores the cell,
        // so a later entryVector no longer moves the cursor.
        if (isPad == gridSelectedSprite.Owner.IsActive) return;
        gridSelectedSprite.Owner.SetActive(isPad);
        FitGridSelectSpritePos(Selected);
    }
}
