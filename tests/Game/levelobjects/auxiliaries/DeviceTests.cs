/*
 * Uses the devices of a floor as a player does: ballista, armor cleaner, idol, temples and altar.
 * Put sets a device on the middle cell, row 2 and column 3; a click then acts at once, warns, or
 * opens a dialog that the test answers through its buttons. Results are read from the hero, the
 * monsters, the stock of stones and the static lists of used devices. Actions that take time need
 * World.Run between the click and the check.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class DeviceTests : ThingTest
{
    /// <summary>Whichever way the stick took to get there. Where there are no cells it shoots nowhere.</summary>
    [Theory]
    [InlineData("0,0.9 0.6,0.8", ToolTipAlignType.eTop)]
    [InlineData("0,0.9 -0.6,0.7 -0.9,0", ToolTipAlignType.eLeft)]
    [InlineData("0,-0.9 0.9,-0.6", ToolTipAlignType.eRight)]
    [InlineData("0.9,0 0,-0.9 0,0", ToolTipAlignType.eBottom)]
    [InlineData("0,0.9", ToolTipAlignType.eUnknow, 0)]
    public void The_gamepad_aims_a_ballista_where_its_stick_points(string way, ToolTipAlignType direction, int row = 2)
    {
        var bow = Put<BallistaAuxiliary>(AuxiliaryType.eBallista);
        // The row is set by hand. In row 0 there are no cells above the bow, so a stick that
        // points up must leave the direction unknown.
        bow.matrixPos = bow.matrixPos with { X = row };
        // The pad is touched before the click, so that the aiming begins with the pad as the hand
        // in use.
        Hand.PressPad(JoyStickControl.LeftStickPress);
        bow.OnLeftClick();
        World.Run(1);
        // The pairs are the stops of the stick. The larger axis of the last one counts: "0,-0.9
        // 0.9,-0.6" goes down first and ends right, since 0.9 beats 0.6. A stick that returns to
        // "0,0" keeps the direction it had, as in the row for eBottom.
        foreach (string place in way.Split(' '))
        {
            // The invariant culture reads "0.9" alike on machines that write decimals with a
            // comma.
            var to = Array.ConvertAll(place.Split(','), static one => float.Parse(one, System.Globalization.CultureInfo.InvariantCulture));
            Input.Feed(InputEvent.PadAxis(JoyStickControl.LeftStickX, to[0]));
            Input.Feed(InputEvent.PadAxis(JoyStickControl.LeftStickY, to[1]));
            World.Run(0.05f);
        }
        Hand.PressPad(JoyStickControl.A);
        Assert.Equal((direction != ToolTipAlignType.eUnknow, direction), (bow.settedDirection, bow.direction));
    }

    /// <summary>
    /// Monsters without armor don't count among the three: of 0, 3, 0, 5, 2, 7 the acid takes 3, 5
    /// and 2 and leaves the 7.
    /// </summary>
    [Fact]
    public void Acid_strips_the_first_three_in_armor()
    {
        int[] armor = [0, 3, 0, 5, 2, 7];
        // ToArray is needed, because a lazy query would place new monsters whenever it is read.
        var monsters = armor.Select((points, i) => Stand(new Vector2(0, i), points)).ToArray();
        Put<ArmorCleaner>(AuxiliaryType.eArmorCleaner).OnLeftClick();
        Assert.Equal([0, 0, 0, 0, 0, 7], monsters.Select(static one => one.curArmor));
    }

    /// <summary>
    /// Asks the idol three times: without enough souls, with a full bottle but a refusal, and with
    /// a full bottle and consent. The last time changes life and souls.
    /// </summary>
    [Fact]
    public void An_idol_takes_its_souls_once_and_only_if_they_are_there()
    {
        MagicBltUI.ResetMagicVal();
        // Exactly one point of life is left, so any healing shows.
        Hero.LoseHp(Hero.Hp - 1);
        var idol = Put<LifeIdolAuxiliary>(AuxiliaryType.eLifeIdol);
        // Clicks the idol and presses one button of the hint that this opens. The idol must still
        // be unused, or there is no question to answer.
        void Answer(string button)
        {
            idol.OnLeftClick();
            var hint = Panel<CommonTooltipHint>(CommonTooltip.hint);
            (button == "ok" ? hint.confirmBtn : hint.cancelBtn).OnClick();
        }
        Answer("ok");
        // Consent without souls neither heals nor uses up the idol, so it can be asked again.
        Assert.Equal((1, false), (Hero.Hp, idol.isUsed));
        MagicBltUI.IncreaseValToMax();
        Answer("no");
        Assert.Equal((1, MagicBltUI.MaxMagicVal), (Hero.Hp, MagicBltUI.MagicVal));
        Answer("ok");
        // The price is 40 souls, and the gain a fifth of the hero's greatest life on top of the 1
        // he had.
        Assert.Equal((1 + Rates.ShareUp(Hero.MaxHp, 0.2f), MagicBltUI.MaxMagicVal - 40), (Hero.Hp, MagicBltUI.MagicVal));
        idol.OnLeftClick();
        idol.OnHintButtonClick(0); // the answer to an older question
        Assert.Equal(MagicBltUI.MaxMagicVal - 40, MagicBltUI.MagicVal);
    }

    /// <summary>The hero is whole, and nobody is in sight.</summary>
    [Theory]
    [InlineData(AuxiliaryType.eEtchCleaner)]
    [InlineData(AuxiliaryType.eCurseCleaner)]
    [InlineData(AuxiliaryType.eArmorMender)]
    [InlineData(AuxiliaryType.eArmorCleaner)]
    [InlineData(AuxiliaryType.eMonsterCleaner)]
    [InlineData(AuxiliaryType.eTent)]
    [InlineData(AuxiliaryType.eLifeIdol)]
    [InlineData(AuxiliaryType.eMagicIdol)]
    public void What_could_not_help_is_used_only_by_a_second_click(AuxiliaryType type)
    {
        // ThingTest has already restored his life; with magic and armor full as well, there is
        // nothing left to mend.
        Hero.RestoreAllMagic();
        Hero.RestoreAllArmor();
        var device = Put<AuxiliaryBase>(type);
        device.OnLeftClick();
        // The first click gives no more than a warning: the device is unused, and no dialog is
        // open.
        Assert.Equal((false, null), (device.isUsed, CommonTooltipPanelBase.currentPanel));
        World.Run(1); // to read the warning
        device.OnLeftClick();
        Assert.True(device.isUsed || CommonTooltipPanelBase.currentPanel is CommonTooltipHint); // some ask for souls
    }

    /// <summary>It shoots along its line however far, as hard as the floor is deep, and again after a repair.</summary>
    [Fact]
    public void A_ballista_hits_its_whole_line()
    {
        var ballista = Put<BallistaAuxiliary>(AuxiliaryType.eBallista);
        // Seen from the bow at (2, 3) there are two above, one below, one at the far left and one
        // to the right beyond a gap. The numbers in hit are places in this array.
        Vector2[] cells = [new(0, 3), new(1, 3), new(3, 3), new(2, 0), new(2, 5)];
        var monsters = cells.Select(static cell => Stand(cell, armor: 3)).ToArray();
        World.Run(1); // they get their life when they come
        // The shot's strength is read from here. It is set after the monsters have got their life,
        // so theirs doesn't change with it.
        GameData.sceneMonsterAttr!.hp = 6;
        foreach (var (direction, hit) in ((ToolTipAlignType, int[])[])
            [(ToolTipAlignType.eTop, [0, 1]), (ToolTipAlignType.eBottom, [2]), (ToolTipAlignType.eLeft, [3]), (ToolTipAlignType.eRight, [4])])
        {
            // Noted anew for each shot, since the loss is measured shot by shot.
            int[] before = [.. monsters.Select(static one => one.Hp)];
            ballista.SetDirection(direction);
            ballista.SetDirection(ToolTipAlignType.eTop); // too late
            World.Run(0.7f);
            // Those on the line lose 6 in spite of their armor of 3, and the others nothing.
            Assert.Equal(Enumerable.Range(0, monsters.Length).Select(i => hit.Contains(i) ? 6 : 0), monsters.Select((one, i) => before[i] - one.Hp));
            // A bow that has shot stands in the static list from which repairs choose their
            // targets.
            Assert.Equal([ballista], BallistaAuxiliary.usedList);
            // The repair takes the bow off that list, and so lets the next pass set a direction
            // again.
            SkillFxManager.ShowBallistaFixFx(ballista);
            World.Run(1);
            Assert.Empty(BallistaAuxiliary.usedList);
        }
        // Shoots once more without choosing a direction, to have a used bow for the checks of the
        // repair skill.
        ballista.Shoot();
        Assert.Equal([ballista], new ResetBallistaSkill().GetDirectionTargets());
        DisappearinglScene.Sink(ballista.matrixPos);
        Assert.Empty(new ResetBallistaSkill().GetDirectionTargets()); // nobody mends what has sunk
        // A destroyed bow must leave the static list, or it would stay there beyond its floor.
        ballista.Owner.Destroy();
        World.Frame();
        Assert.Empty(BallistaAuxiliary.usedList);
    }

    /// <summary>
    /// Goes through the ways in which a stone can come back before one is paid: by choosing
    /// another, by a click on the slot, and by cancelling. Then it pays one and checks the gift.
    /// </summary>
    [Fact]
    public void A_temple_takes_the_chosen_stone_and_gives_by_its_grade()
    {
        var stock = GameData.starList!;
        // One stone of each of the nine sorts.
        UserStarsAttribute.ResetStars(1);
        var temple = Put<LifeTempleAuxiliary>(AuxiliaryType.eLifeTemple);
        int hp = Hero.MaxHp, offered = TempleAuxiliaryBase.usedCounts;
        temple.OnLeftClick();
        var dialog = Panel<CommonTooltipInstalMorvane>(CommonTooltip.instalMorvane);
        // Reads the numbers on the buttons. They already leave out the stone in the slot, while
        // the stock stays whole until the answer is confirmed.
        int[] Shown() => [.. dialog.morvanes.Select(static one => one.DisplayRuneNum)];
        dialog.OnConfirmClick(); // nothing is chosen
        dialog.morvanes[0].OnLeftButtonClick();
        dialog.morvanes[8].OnLeftButtonClick(); // the other one goes back
        Assert.Equal([1, 1, 1, 1, 1, 1, 1, 1, 0], Shown());
        dialog.installSlot.OnLeftButtonClick();
        Assert.DoesNotContain(0, Shown());
        // A stone is in the slot again, so the cancelling has something to give back.
        dialog.installSlot.Replace(dialog.morvanes[8]);
        dialog.OnCancelClick();
        // Still nine stones and the same life: nothing has been paid so far.
        Assert.Equal((9, hp), (stock.Sum(static star => star.starNums), Hero.MaxHp));

        temple.OnLeftClick();
        dialog.morvanes[8].OnLeftButtonClick();
        dialog.OnConfirmClick();
        // The last sort costs one stone, gives 30 life and counts as one more use of a temple.
        Assert.Equal((8, hp + 30, offered + 1), (stock.Sum(static star => star.starNums), Hero.MaxHp, TempleAuxiliaryBase.usedCounts));
        // A temple that has been used opens no dialog.
        temple.OnLeftClick();
        Assert.False(dialog.Owner.IsShown);
    }

    /// <summary>The floor may end below the dialog.</summary>
    [Fact]
    public void A_temple_that_is_gone_takes_no_stone()
    {
        UserStarsAttribute.ResetStars(1);
        var temple = Put<LifeTempleAuxiliary>(AuxiliaryType.eLifeTemple);
        temple.OnLeftClick();
        var dialog = Panel<CommonTooltipInstalMorvane>(CommonTooltip.instalMorvane);
        dialog.morvanes[0].OnLeftButtonClick();
        // Destroyed while its dialog is open with a stone chosen; the frame lets the destruction
        // take effect before the answer.
        temple.Owner.Destroy();
        World.Frame();
        dialog.OnConfirmClick();
        Assert.Equal(9, UserStarsAttribute.GetAllStarNums());
    }

    /// <summary>
    /// The hero dies on floor 12 and is brought back there. Further deaths while the loading screen
    /// is shown don't count, but the first one after it is final.
    /// </summary>
    [Fact]
    public void An_altar_brings_the_hero_back_once()
    {
        // Built by hand, so it has to be given a sprite of its own.
        var altar = new SceneObject("altar").Add(new AltarAuxiliary { sprite = new Sprite() });
        // Silver promises 60 percent, which the toast names and the share of 0.6 below checks.
        altar.OnSelectMorvane(SceneStarType.eSilver, SceneStarSubType.eTypeI);
        Assert.Contains(string.Format(Localization.Get("at_altar_promise"), 60), CommonTooltip.Instance!.toast.label.Text);
        Hero.LoseAllHp();
        World.Run(0.2f);
        Assert.Equal((ActorState.eAlive, Rates.ShareUp(Hero.MaxHp, 0.6f)), (Hero.state, Hero.Hp));
        for (int late = 0; late < 2; late++) // who has struck him down strikes on while the doors close
        {
            Hero.LoseAllHp();
            World.Run(0.2f);
            Assert.Equal(ActorState.eAlive, Hero.state);
        }
        // The protection lasts as long as the loading, so the test waits for its end before it
        // goes on.
        World.RunUntil(static () => CommonTooltip.Instance is { loading.isShowingLoading: false }, 20);
        World.Frame();
        Assert.Equal((ActorState.eAlive, false), (Hero.state, GameOverUI.IsRunOver));
        // At least that share, since he may have gained life in the meantime.
        Assert.True(Hero.Hp >= Rates.ShareUp(Hero.MaxHp, 0.6f));
        // A toast that is no longer shown counts as having told nothing, which fails the next
        // check.
        string told = CommonTooltip.Instance!.toast is { Owner.IsShown: true } toast ? toast.label.Text : "";
        Assert.Contains(Localization.Get("at_relive_from_aux"), told); // not behind the doors
        Assert.Equal(12, GameData.GetCurrentLevel());
        // The altar's promise has been spent.
        Hero.LoseAllHp();
        World.Run(0.2f);
        Assert.Equal(ActorState.eDied, Hero.state);
    }
}
