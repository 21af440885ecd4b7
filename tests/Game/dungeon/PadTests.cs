/*
 * Checks that the cursor of the gamepad appears on the entry cell when control passes to the pad,
 * can open a cover next to it, and vanishes as soon as the mouse moves.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class PadTests : DungeonTest
{
    /// <summary>In the middle of a floor, and also beside it.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Whoever_takes_up_the_pad_sees_his_cursor_and_opens_a_cover(bool isAside)
    {
        Dungeon.Enter(5);
        Dungeon.CloseTips();
        if (isAside) SideView.Enter(SceneType.eSubCommon, SubScene.Template);
        World.Run(1);
        Dungeon.CloseTips();
        // Floor and side level have a cursor each, so the one of the board he stands on must be
        // looked at.
        var spot = isAside ? SubScene.GetInstance()!.gridSelectedSprite : GorvathScene.GetInstance()!.gridSelectedSprite;
        Assert.False(spot.IsOn);
        GameData.ChangeUIControlType(UIControlType.eJoyStick);
        World.Run(0.1f);
        Assert.True(spot.IsOn);
        var entry = GameData.entryVector;
        Assert.Equal(GridBase.GetPositionInGameScene((int)entry.X, (int)entry.Y), spot.Owner.Position);

        var cover = GridWork.Get4GridList(entry).First(static one => one.gridState == GridState.eUnblock);
        // No press of the stick comes before: the cursor has just been found on the entry, from
        // where the pushes are counted.
        Hand.Push(JoyStickControl.LeftStickX, cover.Col - entry.Y);
        Hand.Push(JoyStickControl.LeftStickY, entry.X - cover.Row);
        Hand.PressPad(JoyStickControl.A);
        World.Run(0.5f);
        Assert.False(cover.Owner.IsActive);

        Input.Feed(InputEvent.Move(new(5, 5)));
        World.Run(0.1f);
        Assert.False(spot.IsOn);
    }
}
