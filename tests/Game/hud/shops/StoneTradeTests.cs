/*
 * Trades stones for better ones in the furnace and for tattoos at the tattooist, and checks that
 * stones and coins leave only when the trade succeeds. Open shows the wanted panel, Stack finds a
 * pile in the furnace's bag, and Drag moves between piles and furnace places through real input
 * events. Stones and coins are static state that the constructor sets for each case; some tests
 * set them again before they open a panel, which then shows those numbers.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>The furnace and the tattooist: both take stones.</summary>
public sealed class StoneTradeTests : HudTest
{
    /// <summary>
    /// Best grade first. Both the letters "GSC" and the numbers in the expected texts follow this
    /// order.
    /// </summary>
    private static readonly SceneStarType[] Grades = [SceneStarType.eGold, SceneStarType.eSilver, SceneStarType.eCopper];

    public StoneTradeTests()
    {
        // Four of each kind: three grades in three kinds make 36 stones.
        UserStarsAttribute.ResetStars(4);
        GameData.userProperty!.goldCoins = 1000;
    }

    private static int Gold => GameData.userProperty!.goldCoins;
    private static BackpackFuranceMorvanePanel Furnace => QVXPanel.GetPanel<BackpackFuranceMorvanePanel>(BackpackInit.morvanePanel)!;
    private static BackpackTatooPanel Tattooist => QVXPanel.GetPanel<BackpackTatooPanel>(BackpackInit.tatooPanel)!;

    /// <summary>Gold stones never get in, so they leave a place empty.</summary>
    [Theory]
    [InlineData("CCC", 1000, "4 5 1 900"), InlineData("SSS", 200, "5 1 4 0")]
    [InlineData("SSS", 199, "4 4 4 199"), InlineData("CSC", 1000, "4 4 4 1000"), InlineData("GCC", 1000, "4 4 4 1000"), InlineData("CC", 1000, "4 4 4 1000")]
    public void Three_stones_of_a_grade_make_one_of_the_next(string placed, int gold, string after)
    {
        // Expected texts read gold, silver, copper, coins. "CCC" turns 4 4 4 1000 into 4 5 1 900:
        // three coppers and 100 coins for one silver. Three silvers cost 200 coins, so 199 are
        // refused. Mixed grades, two stones, or a gold one that never gets in change nothing.
        UserStarsAttribute.ResetStars(0);
        foreach (var grade in Grades) MorvaneManager.PickUpMorvane(grade, SceneStarSubType.eTypeII, 4);
        GameData.userProperty!.goldCoins = gold;
        Open(BackpackType.eFurnaceMorvane);
        // The position of the letter in "GSC" is the index into Grades, so C picks index 2,
        // copper.
        foreach (char grade in placed) Click(Stack("GSC".IndexOf(grade), SceneStarSubType.eTypeII).Owner);
        Click(Furnace.furanceBtn.Owner);
        Hand.Tap(Furnace.furanceBtn.Owner.WorldPosition); // by a hand that clicks twice
        Assert.Equal(after, string.Join(' ', Grades.Select(static grade => UserStarsAttribute.GetStarNumsByMainType(GameData.starList, grade)).Append(Gold)));
        // The result button shows up only after a success, and there are two such cases: three
        // coppers with 1000 coins, and three silvers with exactly 200.
        Assert.Equal(after.EndsWith("00", StringComparison.Ordinal) && gold == 1000 && placed == "CCC" || gold == 200, Furnace.resultBtn.IsActive);
    }

    [Fact]
    public void Stones_in_the_furnace_only_lie_there()
    {
        Open(BackpackType.eFurnaceMorvane);
        var (copper, silver) = (Stack(2, SceneStarSubType.eTypeI), Stack(1, SceneStarSubType.eTypeI));
        var place = Furnace.morvanes[1];
        // The pile shows its stock less what lies in the furnace, so 4 becomes 3 although no stone
        // has been spent.
        Drag(copper, place);
        Assert.Equal((3, copper), (copper.DisplayRuneNum, place.RuneSlot));
        // A stone laid on a taken place sends the old one home: copper is back at 4 and silver
        // down to 3.
        Drag(silver, place);
        Assert.Equal((4, 3, silver), (copper.DisplayRuneNum, silver.DisplayRuneNum, place.RuneSlot));
        // A stone goes back only to its own pile; dropped on another one, it stays in the furnace.
        Drag(place, copper);
        Assert.Equal(silver, place.RuneSlot);
        Drag(place, silver);
        Assert.Equal((4, null), (silver.DisplayRuneNum, place.RuneSlot));
        // Only three places are free, so five clicks move three stones and leave 1 of 4.
        for (int i = 0; i < 5; i++) Click(copper.Owner);
        Assert.Equal(1, copper.DisplayRuneNum);
        Click(Furnace.morvanes[0].Owner);
        Assert.Equal(2, copper.DisplayRuneNum);
        // Closing the window must hand back the stones still lying in the furnace, as none of them
        // was used.
        BackpackInit.Close(false);
        Open(BackpackType.eFurnaceMorvane);
        Assert.Equal(4, copper.DisplayRuneNum);
        Assert.All(Furnace.morvanes, static one => Assert.Null(one.RuneSlot));
    }

    [Fact]
    public void A_tattoo_costs_what_it_says()
    {
        Open(BackpackType.eTatoo);
        Assert.False(Tattooist.upgradeBtn.Owner.IsActive); // no god, no tattoo
        var god = GameData.godMap![GodType.eGodOfRock];
        Me.Sati2God(god, isInGame: true);
        Open(BackpackType.eTatoo);
        // Entry 0 of buffList comes with the god himself, so tattoos begin at 1 and sit one button
        // lower: level 1 on button 0.
        for (int level = 1; level < god.buffList.Count; level++)
        {
            var next = god.buffList[level];
            int before = UserStarsAttribute.GetAllStarNums();
            Click(Tattooist.upgradeBtn.Owner);
            Hand.Tap(Tattooist.upgradeBtn.Owner.WorldPosition); // a double click is for one
            // The price is the sum over all stones that the next level asks for. The quick second
            // tap must not buy the level after it.
            Assert.Equal(before - next.mvList!.Sum(static stone => stone.requireNum), UserStarsAttribute.GetAllStarNums());
            Assert.Equal(next, Tattooist.buttonList[level - 1].Attr);
        }
        Assert.False(Tattooist.upgradeBtn.Owner.IsActive);
        Click(Tattooist.buttonList[1].Owner);
        Assert.Equal(god.buffList[2].name, Tattooist.learnedNameLabel.Text);
    }

    [Fact]
    public void All_tattoos_can_be_read()
    {
        // The tooltip is built by hand on an inactive node, with four buttons for at most two
        // tattoos, so that unused buttons are covered too.
        var root = new SceneObject("tattoos", Me.Owner, isActive: false);
        CommonTooltipTattooButton Place(int i)
        {
            var place = root.AddNode($"{i}");
            return place.Add(new CommonTooltipTattooButton { iconSprite = place.AddSprite(""), selectedSprite = place.AddSprite("frame_select") });
        }
        var list = root.Add(new CommonTooltipTatoo
        {
            buttonList = [.. Enumerable.Range(0, 4).Select(Place)],
            nameLabel = root.AddText("", TextKind.Value),
            detailLabel = root.AddParagraph("", TextKind.Body, 0, 0, 200),
        });
        list.Show();
        Assert.Equal((0, Localization.Get("at_can_not_use_tattoo")), (list.buttonList.Count(static button => button.Owner.IsActive), list.detailLabel.Text));
        list.UnShow();

        var god = GameData.godMap![GodType.eGodOfRock];
        // The first call wins the god, and each further one gives a level: three calls bring
        // entries 1 and 2.
        for (int i = 0; i < 3; i++) Me.Sati2God(god, isInGame: true);
        list.Show();
        Assert.Equal([god.buffList[1], god.buffList[2], null, null], list.buttonList.Select(static button => button.Attr));
        // Opening selects nothing, so the earlier message must be gone and both labels empty.
        Assert.Equal(("", ""), (list.nameLabel.Text, list.detailLabel.Text));
        list.Select = list.buttonList[0];
        // Choosing the second must take the mark off the first; one frame at most is lit.
        list.Select = list.buttonList[1];
        Assert.Equal((god.buffList[2].name, god.buffList[2].detail), (list.nameLabel.Text, list.detailLabel.Text));
        Assert.Equal([false, true], list.buttonList.Take(2).Select(static button => button.selectedSprite.Owner.IsActive));
    }

    [Fact]
    public void Without_the_stones_there_is_no_tattoo()
    {
        // One of each kind is nine stones, too few for the first tattoo. A refusal may not take
        // even a part of the price.
        UserStarsAttribute.ResetStars(1);
        Me.Sati2God(GameData.godMap![GodType.eGodOfRock], isInGame: true);
        Open(BackpackType.eTatoo);
        Click(Tattooist.upgradeBtn.Owner);
        Assert.Equal(Localization.Get("at_not_enough_morvane"), Toast);
        Assert.Equal((9, 0), (UserStarsAttribute.GetAllStarNums(), Me.godLearnedSkillList.Count));
    }

    /// <summary>
    /// The grade is an index into Grades, 0 for gold. Single fails when the pile is missing or
    /// there twice.
    /// </summary>
    private static MorvaneInBackpack Stack(int grade, SceneStarSubType kind) =>
        Furnace.backpackStones.Single(stack => stack.type == Grades[grade] && stack.subType == kind);

    private static void Open(BackpackType face)
    {
        BackpackInit.Show(face);
        World.Run(0.3f);
    }

    /// <summary>
    /// Presses on one slot and lets go over the other. The move to the middle, with a frame after
    /// it, starts the drag before the release comes, so that the whole is not taken for a click;
    /// the last frame lets the drop take effect.
    /// </summary>
    private static void Drag(BackpackSlot from, BackpackSlot to)
    {
        World.Frame();
        Input.Feed(InputEvent.Press(from.Owner.WorldPosition));
        Input.Feed(InputEvent.Move((from.Owner.WorldPosition + to.Owner.WorldPosition) / 2));
        World.Frame();
        Input.Feed(InputEvent.Move(to.Owner.WorldPosition));
        Input.Feed(InputEvent.Release(to.Owner.WorldPosition));
        World.Frame();
    }
}
