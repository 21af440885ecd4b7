/*
 * Checks where the numbers and words that rise over the board appear, and that the pointer on a
 * monster spoils none of them. The tests cause them through InfoShowFactory, blows or a hovering
 * pointer, let the world run, and find them by their text with Shown.
 */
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
        Assert.True(InfoShowFactory.Generate(edge, "A Few More Minutes", UI.Cream, isCritical: false)); // goes to the side of the first one
        Assert.True(InfoShowFactory.Generate(GameMacro.HeroPosition, "12", UI.Cream, isCritical: false));
        World.Frame();
        // The right edge of a word is its centre plus half its width. Asked for 5 from the edge, a
        // word 100 wide must have moved so that its centre is 50 from it.
        Assert.All((SceneObject[])[Shown("Five More Minutes"), Shown("A Few More Minutes")], word =>
            Assert.Equal(place.Right, word.Position.X + word.Need<Label>().Size.X / 2, 1f));
        Assert.Equal(GameMacro.HeroPosition.X, Shown("12").Position.X, 1f);
    }

    [Fact]
    public void What_a_blow_takes_rises_from_whom_it_hurts()
    {
        var monster = Meet();
        // Shown expects a single match, so an older number with the same text would make it throw.
        World.Run(2); // older numbers are gone
        Me.Hp = monster.Hp = 100;
        monster.BeForcePhysicalAttacked(23, isBeatBack: false, needSound: false);
        Me.BeForcePhysicalAttacked(17, isBeatBack: false, needSound: false);
        World.Run(0.3f); // his own comes after those of others
        Assert.Equal((monster.GetInfoShowPos().X, Me.GetInfoShowPos().X), (Shown("23").Position.X, Shown("17").Position.X));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_pointer_on_a_monster_hides_none_of_its_numbers(bool isAiming)
    {
        var monster = Meet();
        (monster.Hp, monster.curArmor) = (385, 120);
        if (isAiming) SkillUI.GetSkillAtIndex(0)!.OnLeftClick();
        var at = monster.Owner.WorldPosition;
        Input.Feed(InputEvent.Move(at));
        World.Run(1);
        Assert.Equal(isAiming ? CustomCursor.Instance.magicAttack : CustomCursor.Instance.attack, MouseCursor.Picture);
        var pointer = new SceneObject("pointer") { Layer = UI.DialogLayer };
        pointer.Add<Panel>();
        // A sprite is placed by its centre and y grows upwards: for a 32 by 32 picture at (100,
        // 50) the centre is (116, 34), which puts the upper left corner back on the spot.
        var size = Pictures.Get(MouseCursor.Picture).Size; // its upper left corner points
        pointer.AddSprite(MouseCursor.Picture, at.X + size.X / 2, at.Y - size.Y / 2, size.X, size.Y);
        World.Frame();
        Assert.Empty(Proofreader.Read());
    }

    /// <summary>
    /// Single throws for no match as well as for two, so texts that are visible together must
    /// differ within a test.
    /// </summary>
    private static SceneObject Shown(string text) =>
        Me.NumberLayer.All<InfoShow>().Select(static one => one.Owner).Single(one => one.IsActive && one.Need<Label>().Text == text);
}
