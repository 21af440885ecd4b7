using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class InfoShowTests : HudTest
{
    /// <summary>A long word at the last column would run over the page beside the board.</summary>
    [Fact]
    public void What_rises_from_a_cell_stays_on_the_board_and_the_heros_numbers_on_his_portrait()
    {
        var place = GameMacro.BoardPlace;
        var edge = place.Center with { X = place.Right - 5 };
        Assert.True(InfoShowFactory.Generate(edge, "Five More Minutes", UI.Cream, isCritical: false));
        Assert.True(InfoShowFactory.Generate(GameMacro.HeroPosition, "12", UI.Cream, isCritical: false));
        World.Frame();
        var shown = Me.NumberLayer.All<InfoShow>().Where(static one => one.Owner.IsActive).Select(static one => one.Owner).ToArray();
        Assert.Equal(place.Right, shown[0].Position.X + shown[0].Need<Label>().Size.X / 2, 1f);
        Assert.Equal(GameMacro.HeroPosition.X, shown[1].Position.X, 1f);
    }
}
