using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class CoverTests : DungeonTest
{
    /// <summary>A bomb opens cells in the very moment in which the hero goes through a gate.</summary>
    [Fact]
    public void A_cover_that_was_being_opened_can_be_clicked_after_a_change_of_view()
    {
        Dungeon.Enter(5);
        Dungeon.CloseTips();
        var cover = GridWork.GetUsableGridList().Find(static one => one.gridState == GridState.eMask)!;
        cover.ForceTurnOver(false);
        Assert.Contains(cover.matrixPos, GameData.openedGridList);
        SideView.Enter(SceneType.eSubCommon, SubScene.Template);
        World.Run(1);
        SideView.Leave();
        World.Run(1);
        Assert.True(cover.Owner.IsActive);
        Hand.Click(cover.Owner);
        World.Run(1);
        Assert.False(cover.Owner.IsActive);
    }
}
