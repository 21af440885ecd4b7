/*
 * Follows a stone from the draw at a monster's death through the cell it lies in to the player's
 * list, and then its loss or change of grade. MorvaneManager does the dropping, taking and
 * changing, while UserStarsAttribute counts what GameData.starList holds. Each case starts without
 * stones, and the draw is made certain by putting OneDraw in the place of the game's random rules.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Stones that monsters leave, and what the player holds of them.</summary>
public sealed class StoneTests : HudTest
{
    /// <summary>
    /// The weights add up to 100 and are passed in order: copper to 10, silver to 15, gold to 16,
    /// then nothing. A draw of 0.12 is 12 and gives silver; 0.1 still gives copper. With a perk of
    /// 1 the empty part no longer counts: 0.9 of 16 is 14.4, silver again.
    /// </summary>
    private static readonly MVAttribute Chances = new() { mvCopperDropBase = 10, mvSliverDropBase = 5, mvGoldDropBase = 1, mvNodropBase = 84 };

    public StoneTests() => UserStarsAttribute.ResetStars(0);

    /// <summary>No draw is no stone; a perk and the rune word for stones make the empty part smaller.</summary>
    [Theory]
    [InlineData(0, 0, 1, null), InlineData(0.1f, 0, 1, SceneStarType.eCopper)]
    [InlineData(0.12f, 0, 1, SceneStarType.eSilver), InlineData(0.155f, 0, 1, SceneStarType.eGold)]
    [InlineData(0.17f, 0, 1, null), InlineData(0.17f, 0, 2, SceneStarType.eCopper), InlineData(0.9f, 1, 1, SceneStarType.eSilver)]
    public void A_draw_decides_what_lies_there(float draw, float perk, float factor, SceneStarType? grade)
    {
        var monster = Meet();
        (GameData.extraDropRate, GameData.morvaneExtraDropMulti) = (perk, factor);
        Chance.Rules = new OneDraw(draw);
        Assert.Equal(grade != null, MorvaneManager.CheckDrop(monster, Chances));
        World.Frame();
        // The stone is found by the name made from its cell. Without a drop there is no such
        // object, and null matches the expected null.
        var stone = SceneObject.Find(MorvaneMono.GetMorvaneObjName(monster.Row, monster.Col))?.Get<MorvaneMono>();
        Assert.Equal(grade, stone?.type);
    }

    [Fact]
    public void A_click_takes_the_stone_and_frees_the_cell()
    {
        var monster = Meet();
        MorvaneManager.DropMorvane(monster, SceneStarType.eGold, SceneStarSubType.eTypeII);
        // Kept while the monster is alive, since the stone will lie in its cell.
        var cell = monster.matrixPos;
        (monster.isForceDied, monster.isHasKey) = (true, false); // it leaves nothing else
        monster.DoDiedWork();
        World.Run(1);
        CommonTooltipPanelBase.currentPanel?.UnShow(); // it may have been the last one of the floor
        World.Run(0.5f);
        // Read when only the stone is left, which counts for one in the cell; taking it must give
        // back exactly that one.
        float used = GridBase.gridUsedList[(int)cell.X, (int)cell.Y];
        var stone = SceneObject.Find(MorvaneMono.GetMorvaneObjName((int)cell.X, (int)cell.Y))!;
        Click(stone);
        Assert.Equal(1, UserStarsAttribute.GetStarNumsBySubType(GameData.starList, SceneStarType.eGold, SceneStarSubType.eTypeII));
        Assert.Equal(used - 1, GridBase.gridUsedList[(int)cell.X, (int)cell.Y]);
        Assert.False(stone.Exists());
    }

    [Fact]
    public void Only_stones_that_are_there_are_lost_or_changed()
    {
        MorvaneManager.PickUpMorvane(SceneStarType.eCopper, SceneStarSubType.eTypeI, 2);
        MorvaneManager.PickUpMorvane(SceneStarType.eCopper, SceneStarSubType.eTypeIII, 1);
        // Three coppers are there in all, but only two of this kind, so nothing may be taken.
        Assert.False(MorvaneManager.DeleteMorvaneByNum(SceneStarType.eCopper, SceneStarSubType.eTypeI, 3));
        // A number of 0 changes all stones of the grade, whatever their kind: three coppers become
        // three silvers.
        MorvaneManager.ChangeMorvane(SceneStarType.eCopper, SceneStarType.eSilver, 0);
        Assert.Equal((0, 3), (Count(SceneStarType.eCopper), Count(SceneStarType.eSilver)));
        // Asking for five of three takes the three, and the quest condition for having stones must
        // fall with the last.
        MorvaneManager.DeleteRandomMorvane(5);
        Assert.Equal(0, UserStarsAttribute.GetAllStarNums());
        Assert.False(GameData.condsMap.GetValueOrDefault(QuestEventCondType.eHasMorvane));
    }

    private static int Count(SceneStarType grade) => UserStarsAttribute.GetStarNumsByMainType(GameData.starList, grade);

    /// <summary>
    /// Returns the same fraction for every draw; the seed handed to the base has no effect on it.
    /// </summary>
    private sealed class OneDraw(float draw) : Chance(1)
    {
        public override float Fraction() => draw;
    }
}
