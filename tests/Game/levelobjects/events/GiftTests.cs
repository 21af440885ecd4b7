/*
 * Checks what becomes of equipment and props given to a hero who has no room for them. A test
 * fills the bag, lets a conversation or EventResultFactory.DoneByType give something, runs the
 * World for some seconds and then looks at the chests and props shown on the Things layer.
 * Gifts.Items keeps a gift until it is taken or its chest sinks, even while it lies in a chest.
 * GameData.usableGridList decides whether there is a cell to lay it on, so several tests empty or
 * replace that list before they give anything.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What somebody gives to a hero who has no room for it.</summary>
public sealed class GiftTests : HudTest
{
    /// <summary>
    /// Looked up anew at each use, so a test sees the board as it is now; a chest that is no longer
    /// shown does not count.
    /// </summary>
    private static List<TreasureBoxMainGame> Chests =>
        [.. GameData.GetLayerByName(BoardLayer.Things)!.All<TreasureBoxMainGame>().Where(static chest => chest.Owner.IsShown)];

    private static List<PropItem> Props => [.. GameData.GetLayerByName(BoardLayer.Things)!.All<PropItem>().Where(static prop => prop.Owner.IsShown)];

    /// <summary>He has paid for it, and may carry it away as soon as he has made room.</summary>
    [Fact]
    public void It_waits_in_a_chest_and_he_is_told_so()
    {
        // The bag must be full before the talk, or the bought item would go straight into it. The
        // 30 coins are spent to the last one, which proves that he paid.
        FillBag();
        GameData.userProperty!.goldCoins = 30;
        Dungeon.CloseTips();
        EventDispatcher.AddEvent(new EventAttribute { conversationName = "Beggar", npcName = "beggar" }, 1);
        World.RunUntil(static () => EventDialogueUI.IsTalking, 3);
        EventDispatcher.GetInstance()!.controller.AnswerToTheEnd(); // the first answer that he can pay buys a magic item
        World.Run(1.5f);
        Assert.Equal(0, GameData.userProperty.goldCoins);
        Assert.Contains(Localization.Get("at_give_you_equip_but_you_bag_full"), Toast);
        var chest = Assert.Single(Chests);
        var gift = Assert.Single(chest.attr.equipList);
        Assert.Equal(EquipQuality.eMagic, gift.quality);
        // One cell is made free before the chest is opened, so the button for taking all has
        // somewhere to put the gift.
        Me.itemList[0] = null;
        World.Run(1);
        Click(chest.Owner);
        World.Run(1.5f);
        Click(Assert.IsType<CommonTooltipTreasureBox>(CommonTooltipPanelBase.currentPanel).takeAllButton.Owner);
        Assert.Contains(gift, Me.itemList);
        Assert.Empty(Gifts.Items);
    }

    /// <summary>Several lie in one chest, and nothing lies on it. Without a free cell, and while the doors move, they wait.</summary>
    [Theory, InlineData("cell"), InlineData("doors"), InlineData("side level"), InlineData("boss")]
    public void It_comes_as_soon_as_there_is_a_place(string lack)
    {
        // The boss level is entered first, because the cells copied below must belong to the level
        // on which the chest will lie.
        if (lack == "boss") Dungeon.Enter(20);
        FillBag();
        // A copy, since Clear would empty the list itself; only the boss case puts it back.
        var cells = GameData.usableGridList.ToArray();
        if (lack == "side level") Assert.True(SubScene.GenerateSubScene());
        // The else belongs to this condition alone: the side level loses its cells too, while
        // behind moving doors the list stays as it is and only the change of level holds the gifts
        // back.
        if (lack == "doors") GorvathScene.GotoLevel(GameData.GetCurrentLevel() + 1);
        else GameData.usableGridList.Clear();
        EventResultFactory.DoneByType(QuestEventResultType.eGiveRareEquip, 2);
        EventResultFactory.DoneByType(QuestEventResultType.eGiveMagicEquip, 2);
        Assert.Equal(lack != "doors", Gifts.Tell() == Localization.Get("at_gift_later"));
        World.Frame();
        Assert.Empty(Chests);
        if (lack == "boss") GameData.usableGridList = [.. cells];
        else if (lack != "doors") GameData.AddUsableGrid(GameData.entryVector);
        World.Run(4);
        Dungeon.CloseTips();
        World.Run(1);
        // Two rare and two magic gifts make four in one chest. Its cell has left the usable list,
        // so that nothing else is laid there.
        Assert.Equal(4, Assert.Single(Chests).attr.equipList.Count);
        Assert.DoesNotContain(Chests[0].matrixPos, GameData.usableGridList);
        if (lack != "side level") Assert.Same(Chests[0].Owner, Pointer.At(Chests[0].Owner.WorldPosition)); // there the gate stands at the entry
    }

    /// <summary>There he has ten seconds, and whoever waits on the floor meanwhile keeps his cell.</summary>
    [Fact]
    public void Nothing_is_laid_down_at_the_carnival()
    {
        Meet();
        FillBag();
        // With no usable cell the gift is still waiting when he leaves for the carnival.
        GameData.usableGridList.Clear();
        EventResultFactory.DoneByType(QuestEventResultType.eGiveRareEquip, 1);
        SideView.Enter(SceneType.eSubCarnival, CarnivalScene.Template);
        // A cell offered during the carnival must not bring the chest, not even half a second
        // after the return; only the entry cell added afterwards does.
        GameData.AddUsableGrid(Vector2.One);
        Assert.True(World.RunUntil(static () => GameData.curSceneType == SceneType.eMain, 12));
        World.Run(0.5f);
        Assert.Empty(Chests);
        GameData.AddUsableGrid(GameData.entryVector);
        Dungeon.CloseTips();
        Assert.Single(Chests);
    }

    [Fact]
    public void What_has_sunk_is_his_no_more()
    {
        FillBag();
        EventResultFactory.DoneByType(QuestEventResultType.eGiveRareEquip, 1);
        World.Run(0.5f);
        // The gift is still listed although its chest already stands on the floor; sinking that
        // cell must strike it off.
        Assert.Single(Gifts.Items);
        DisappearinglScene.Sink(Assert.Single(Chests).matrixPos);
        Assert.Empty(Gifts.Items);
    }

    [Fact]
    public void Props_lie_on_the_floor_when_the_bar_is_full()
    {
        // AddProp returns false once the bar takes no more, which ends the loop.
        while (PropUIManager.AddProp(GameData.propMap![PropType.eDrill], 0)) { }
        // One cover is cleared and opened, and its cell becomes the whole usable list. Of two
        // props given, one can therefore lie there while the other waits for the same cell.
        var cover = GridWork.GetAllGridList()[0];
        cover.RemoveBindObject();
        cover.OnlyOpenGrid();
        GameData.usableGridList = [cover.matrixPos];
        EventResultFactory.DoneByType(QuestEventResultType.eGiveRandomProp, 2);
        World.Run(0.5f);
        Assert.Single(Props); // there is one free cell
        PropUIManager.GetPropSlotAtIndex(0)!.Owner.SetActive(false);
        Click(Props[0].Owner);
        World.Run(0.5f);
        Assert.Single(Props); // its place was free for the other one
    }

    [Fact]
    public void Of_a_chest_he_takes_all_that_he_has_room_for()
    {
        FillBag();
        // Only the head slot is free. The hat goes there, while the other piece asks for a
        // strength of 999 and stays in the chest, so the pick-up returns false for a chest not
        // wholly emptied.
        Me.equipList[(int)EquipSlot.eHead] = null;
        EquipAttribute hat = new() { slot = EquipSlot.eHead }, tooHeavy = new() { slot = EquipSlot.eHead, requiredStrength = 999 };
        var chest = new TreasureBoxAttr { equipList = [hat, tooHeavy] };
        Assert.False(Me.PickUpTreasureBox(chest));
        Assert.Equal((hat, tooHeavy), (Me.equipList[(int)EquipSlot.eHead], Assert.Single(chest.equipList)));
    }

    /// <summary>Two weapons make both hands miss more. He decides that himself, with a full bag, too.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void A_second_weapon_is_not_put_into_his_hand(bool isFull)
    {
        // High attributes keep modest requirements from being the reason why a weapon stays out of
        // his hand.
        Me.baseAttr.strength = Me.baseAttr.dex = Me.baseAttr.intelligence = 50;
        Me.InitAttr(isReset: false, isInitEquip: false, isInitBase: false);
        if (isFull) FillBag();
        Assert.True(Me.CheckIsEquiped(EquipSlot.eMainHand));
        // Sixty random gifts make it very likely that weapons are among them. The second hand is
        // freed before each, so that a shield given earlier does not keep a weapon out.
        for (int gift = 0; gift < 60; gift++)
        {
            LayShieldDown();
            EventResultFactory.DoneByType(QuestEventResultType.eGiveRandomEquip, 1);
            if (!isFull) Me.LoseAllEquip();
        }
        World.Run(1);
        LayShieldDown();
        // TakeEquip serves as the condition and must refuse each weapon in the chest. ToArray
        // copies them first, so that taking one could not disturb the enumeration.
        if (isFull) Assert.DoesNotContain(Assert.Single(Chests).attr.equipList.Where(static item => item.type == EquipType.eOffensive).ToArray(), Me.TakeEquip);
        Assert.False(Me.CheckHelpHandIsOffensive());

        static void LayShieldDown()
        {
            // An empty hand or one holding a weapon is left alone, so a weapon that got there
            // wrongly is still found by the last assertion.
            if (Me.GetEquipBySlot(EquipSlot.eHelpHand) is not { type: not EquipType.eOffensive } shield) return;
            shield.GetOff(isRefresh: true, isForce: false);
            Me.equipList[(int)EquipSlot.eHelpHand] = null;
        }
    }

    /// <summary>
    /// Fills only what is empty, on the body as well as in the bag, because a gift could otherwise
    /// be worn at once instead of waiting.
    /// </summary>
    private static void FillBag()
    {
        for (int i = 0; i < Me.itemList.Count; i++) Me.itemList[i] ??= TreasureManager.GetRandomEquipListByQuality(EquipQuality.eNormal, 1)[0];
        for (int slot = 1; slot < Me.equipList.Count; slot++) Me.equipList[slot] ??= new EquipAttribute { slot = (EquipSlot)slot, type = EquipType.eDefensive };
    }
}
