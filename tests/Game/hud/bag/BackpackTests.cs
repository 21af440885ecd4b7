/*
 * Plays the bag's window with pointer and keys and checks where items end up, which of them work,
 * and what they do to life, mana and stats. The constructor strips the hero and opens the bag, so
 * a test starts from nothing and lays its own items into numbered places. Clicks and drags go to
 * the world positions of the slots, so they pass through the same input as a player's. A left
 * click opens an item's card, a right click puts the item on at once, and Tab changes between two
 * sets of worn items. Throwing away and selling ask first, and the tests give that answer directly
 * to the slot.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>The bag's window, played with the pointer.</summary>
public sealed class BackpackTests : HudTest
{
    /// <summary>
    /// Keys into the map of base items, for use with Give.
    /// </summary>
    private const int Sword = 1, GreatAxe = 5, Shield = 37, Helmet = 25, Coat = 9;

    private readonly Hero hero;

    public BackpackTests()
    {
        hero = Me;
        // What is taken off goes into the bag, so this has to come before the places are emptied.
        // eMax only ends the enum and is no slot.
        foreach (var slot in Enum.GetValues<EquipSlot>().Where(static slot => slot < EquipSlot.eMax)) BackpackEquipSlot.DropEquipBySlot(slot);
        for (int i = 0; i < hero.itemList.Count; i++) hero.itemList[i] = null;
        BackpackInit.Show(BackpackType.eBackpack);
        World.Run(0.5f);
    }

    private static BackpackInit Window => BackpackInit.Instance;

    [Fact]
    public void Dragging_wears_changes_hands_and_takes_off()
    {
        var sword = Give(Sword, 3);
        Drag(Bag(3), Worn(EquipSlot.eMainHand));
        Assert.True(hero.GetEquipBySlot(EquipSlot.eMainHand) == sword && sword.isPutOn && hero.itemList[3] is null);
        Drag(Worn(EquipSlot.eMainHand), Worn(EquipSlot.eHelpHand));
        Assert.True(hero.GetEquipBySlot(EquipSlot.eHelpHand) == sword && hero.GetEquipBySlot(EquipSlot.eMainHand) is null);
        // A sword does not fit on the head, so this drag must leave it in the hand it came from.
        Drag(Worn(EquipSlot.eHelpHand), Worn(EquipSlot.eHead));
        Assert.Equal(sword, hero.GetEquipBySlot(EquipSlot.eHelpHand));
        Drag(Worn(EquipSlot.eHelpHand), Bag(7));
        Assert.True(hero.itemList[7] == sword && !sword.isPutOn && hero.GetEquipBySlot(EquipSlot.eHelpHand) is null);
    }

    [Fact]
    public void A_drag_that_ends_nowhere_changes_nothing_and_the_next_one_works()
    {
        var (sword, helmet) = (Give(Sword, 0), Give(Helmet, 1));
        // No slot lies at this point, so the sword has to go back to its place.
        Drag(Bag(0), new Vector2(300, 170));
        Assert.True(hero.itemList[0] == sword && Window.itemSlotList[0].isInOpacity);
        // Dropping on a taken place swaps the two.
        Drag(Bag(0), Bag(1));
        Assert.Equal([helmet, sword], hero.itemList.Take(2));
    }

    [Theory]
    [InlineData(2, true), InlineData(1, false)]
    public void A_weapon_for_both_hands_needs_room_for_what_they_hold(int free, bool isWorn)
    {
        Give(Sword, 0);
        Click(Bag(0), Input.RightButton);
        Give(Shield, 0);
        Click(Bag(0), Input.RightButton);
        var axe = Give(GreatAxe, 0);
        // Fills places from 1 on and leaves the last ones empty, as many as free says. Sword and
        // shield both have to go into the bag, and the place that the axe itself leaves does not
        // count: with one empty place the axe is refused, with two it is worn.
        for (int i = 1; i < hero.itemList.Count - free; i++) Give(Helmet, i);
        var before = All().ToArray();
        Drag(Bag(0), Worn(EquipSlot.eMainHand));
        Assert.Equal(isWorn, hero.GetEquipBySlot(EquipSlot.eMainHand) == axe);
        Assert.Equal(isWorn, hero.GetEquipBySlot(EquipSlot.eHelpHand) is null);
        // The axe is stored in the main hand only, but its picture fills the other slot as well.
        // After a refusal the shield is still seen there.
        Assert.Equal(isWorn ? axe.spriteName : "equip_shield_1", Window.equipSlotList[(int)EquipSlot.eHelpHand]!.icon.SpriteName);
        Assert.Equal(before.ToHashSet(), [.. All()]);
    }

    [Fact]
    public void A_swap_that_would_leave_him_too_weak_is_taken_back()
    {
        var ring = Give(Helmet, 0);
        ring.strength = 5;
        Click(Bag(0), Input.RightButton);
        var heavy = Give(Helmet, 0);
        // The need is measured with the first helmet's 5 points included. If he had 10 without it,
        // the second would ask for 15, and taking the first off for the swap leaves him with 10.
        heavy.requiredStrength = hero.GetTotalAttrVal(AttrOperateAction.eGetAll).strength;
        int strength = hero.Strength;
        Click(Bag(0), Input.RightButton);
        // Taking back means both sides: the old helmet is worn and marked as worn, and the new one
        // lies in its old place.
        Assert.True(hero.GetEquipBySlot(EquipSlot.eHead) == ring && ring.isPutOn && hero.itemList[0] == heavy);
        Assert.Equal(strength, hero.Strength);
    }

    /// <summary>Both weapons come back into his hands, and his god still allows only one.</summary>
    [Fact]
    public void A_refused_axe_frees_no_hand()
    {
        var (sword, second) = (Give(Sword, 0), Give(Sword, 1));
        sword.strength = 5;
        Click(Bag(0), Input.RightButton);
        Drag(Bag(1), Worn(EquipSlot.eHelpHand));
        // This god closes the second hand, so the second sword is worn but does not work.
        hero.Sati2God(GameData.godMap![GodType.eGodOfEvil], isInGame: true);
        // The need includes the 5 points of the first sword, which must come off for the axe, so
        // the axe is refused. Putting both swords back must not make the second one valid again.
        Give(GreatAxe, 0).requiredStrength = hero.Strength;
        Click(Bag(0), Input.RightButton);
        Assert.Equal((Localization.Get("at_can_not_switch_equip"), true, false), (Toast, sword.isValid, second.isValid));
    }

    [Fact]
    public void The_tip_puts_on_takes_off_and_throws_away()
    {
        var helmet = Give(Helmet, 5);
        Click(Bag(5));
        Click(Window.equipTip.equipBtn.Owner.WorldPosition);
        Assert.Equal(helmet, hero.GetEquipBySlot(EquipSlot.eHead));
        Click(Worn(EquipSlot.eHead));
        Click(Window.equipTip.dropBtn.Owner.WorldPosition);
        // It came from place 5 but returns to the first empty one.
        Assert.Equal(helmet, hero.itemList[0]);
        Click(Bag(0));
        Click(Window.equipTip.throwBtn.Owner.WorldPosition);
        Assert.NotEmpty(All()); // he is asked first
        // Answers the question with 0, the yes, without going through the dialog.
        Window.itemSlotList[0].OnHintButtonClick(0);
        Assert.Empty(All());
        Assert.False(Window.equipTip.Owner.IsActive);
    }

    /// <summary>Each with its own armor, and what an affix adds.</summary>
    [Theory, InlineData(3, 0, 2, 4, "2+4 ▲"), InlineData(2, 4, 3, 0, "3 ▼"), InlineData(3, 1, 2, 2, "2+2")]
    public void The_better_helmet_has_more_armor_in_all(int worn, int wornMore, int carried, int carriedMore, string told)
    {
        // The first pass puts its helmet on and the second leaves its own in the bag. They are
        // told apart by their armor alone, so worn and carried must differ in each row. In the
        // first row 2+4 = 6 beats 3 and the arrow points up; in the last 3+1 and 2+2 are equal and
        // there is none.
        foreach (var (armor, more) in ((int, int)[])[(worn, wornMore), (carried, carriedMore)])
        {
            var helmet = Give(Helmet, 0);
            (helmet.minDEF, helmet.maxDEF, helmet.requiredStrength) = (armor, armor, 0);
            if (more > 0) helmet.suffixList.Add(new EquipSuffixAttribute { type = EquipSuffixType.eArmor, minVal = more, maxVal = more });
            if (armor == worn) Click(Bag(0), Input.RightButton);
        }
        Click(Bag(0));
        Assert.Equal((carried, told), (hero.itemList[0]!.maxDEF, Window.equipTip.first.attack.Text));
    }

    /// <summary>The gold plate never leads to a refusal, and a click says why.</summary>
    [Theory, InlineData(Helmet, "at_can_not_equip"), InlineData(Shield, "at_god_forbids_hand"), InlineData(Shield, null)]
    public void What_he_can_not_wear_is_no_golden_offer(int id, string? reason)
    {
        var item = Give(id, 0);
        // Either the need is out of reach or the hand is closed, never both, so the toast can have
        // only one reason.
        if (reason == "at_can_not_equip") item.requiredStrength = 99;
        else hero.isHelpSlotEnabled = reason is null;
        // Give has refreshed the window already, but the item or the hero has changed since.
        Window.RefreshAll();
        Click(Bag(0));
        Assert.Equal((reason is null, reason != null), (Window.equipTip.equipBtn.IsUsable, Window.itemSlotList[0].disableSprite!.Owner.IsActive));
        // The button is clicked even when it is not usable: it must then give the reason and leave
        // the item in the bag.
        Click(Window.equipTip.equipBtn.Owner.WorldPosition);
        Assert.Equal(reason is null ? "" : Localization.Get(reason), Toast);
        Assert.Equal(reason is null ? null : item, hero.itemList[0]);
    }

    /// <summary>Told once, with the reason, and only if nothing has made up for it when he can read it.</summary>
    [Theory]
    [InlineData("a talk makes him weak", "at_can_not_equip"), InlineData("he takes off what made him strong", "at_can_not_equip")]
    [InlineData("he takes something else instead", null), InlineData("a god wants his hand", "at_god_forbids_hand")]
    [InlineData("he takes it up too late", "at_can_not_equip")]
    public void What_he_wears_in_vain_is_told(string change, string? reason)
    {
        var (sword, helmet, other) = (Give(Sword, 0), Give(Helmet, 1), Give(Helmet, 2));
        helmet.requiredStrength = other.requiredStrength = 0;
        helmet.strength = other.strength = 1;
        Click(Bag(1), Input.RightButton);
        Drag(Bag(0), Worn(EquipSlot.eHelpHand));
        // The need counts the helmet's 1 point, so losing a single point is enough to make the
        // sword useless.
        sword.requiredStrength = hero.Strength;
        switch (change)
        {
            case "he takes off what made him strong": Drag(Worn(EquipSlot.eHead), Bag(5)); break;
            case "he takes something else instead":
                Drag(Worn(EquipSlot.eHead), Bag(5));
                // It really is useless for a moment. The other helmet brings the point back before
                // the bag is closed, so nothing may be told.
                Assert.False(sword.isValid);
                Click(Bag(2), Input.RightButton);
                break;
            case "a god wants his hand": hero.Sati2God(GameData.godMap![GodType.eGodOfEvil], isInGame: true); break;
            default:
                // In this case the other set is in use while he grows weaker, and the sword is
                // found useless only when it is taken up again.
                if (change == "he takes it up too late") hero.SwitchEquipFromBackup(true);
                hero.AttrMaxEnhance(new BaseAttribute { strength = -1 }, true);
                hero.SwitchEquipFromBackup(false);
                break;
        }
        // The message waits until the bag is closed, when he can read it.
        BackpackInit.Close(false);
        World.Run(0.3f);
        Assert.Equal((reason is null, reason is null ? "" : $"{sword.name}{GameData.Colon}{Localization.Get(reason)}"), (sword.isValid, Toast));
        World.Run(4);
        // By now the toast has faded. Another change of his stats makes the game look again, and
        // it must not repeat itself.
        hero.AttrMaxEnhance(new BaseAttribute { hp = 1 }, true);
        World.Run(0.3f);
        Assert.Equal("", Toast);
    }

    /// <summary>Another helmet and the first one again, or two presses of Tab, in one round, with a skill, a vial and a point of stamina between.</summary>
    [Fact]
    public void Trying_something_on_costs_neither_life_nor_mana()
    {
        var (helmet, sword) = (Give(Helmet, 0), Give(Sword, 1));
        (helmet.hp, helmet.magic, sword.hp) = (20, 3, 15);
        Click(Bag(0), Input.RightButton);
        Click(Bag(1), Input.RightButton);
        hero.ForceRestoreAllHp();
        hero.RestoreAllMagic();
        var full = (hero.Hp, hero.Mp);
        // A plain helmet takes the place of the good one, which goes to place 0 for the clicks
        // below.
        Give(Helmet, 0);
        Click(Bag(0), Input.RightButton);
        Press(global::Gorvath.Engine.Key.Tab);
        // The good helmet's 20 and the sword's 15 are gone, 35 life together, and 3 mana with the
        // helmet.
        Assert.Equal((full.Hp - 35, full.Mp - 3), (hero.Hp, hero.Mp));
        hero.LoseMagic(2);
        hero.RestoreHp(5);
        hero.AttrMaxEnhance(new BaseAttribute { hp = 6 }, true);
        // What the hero should have with everything on again: 6 more life from the higher maximum,
        // 2 less mana for the skill. The vial adds nothing, since life was at its lowered maximum.
        full = (full.Hp + 6, full.Mp - 2);
        Press(global::Gorvath.Engine.Key.Tab);
        Assert.Equal((full.Hp - 20, full.Mp - 3), (hero.Hp, hero.Mp)); // the mana has left with the helmet
        Click(Bag(0), Input.RightButton);
        // Within one round, what was lost by taking things off comes back with them.
        Assert.Equal(full, (hero.Hp, hero.Mp));
        Click(Bag(0), Input.RightButton);
        // A new round forgets what the change has cost, so putting the helmet back raises the
        // maximum only. Life was full and stays 20 short. Mana was 2 below its maximum, which fell
        // by 3, so only 1 was cut off.
        Round.Drop(); // the next round
        Click(Bag(0), Input.RightButton);
        Assert.Equal((full.Hp - 20, full.Mp - 1), (hero.Hp, hero.Mp)); // the skill had left room for the rest
    }

    /// <summary>The same blows, vials, prices, curses and rounds come to a hero who changes his helmet all the time, and to one who does not.</summary>
    [Fact]
    public void Nobody_gains_life_or_mana_by_changing_his_clothes()
    {
        var helmet = Give(Helmet, 0);
        (helmet.hp, helmet.magic) = (20, 3);
        Click(Bag(0), Input.RightButton);
        hero.AttrMaxEnhance(new BaseAttribute { hp = 30, magic = 5 }, true);
        hero.ForceRestoreAllHp();
        hero.RestoreAllMagic();
        var start = Stats();
        for (int seed = 0; seed < 150; seed++)
        {
            // Both lives start from the same stats and get the same fate; only the changing of the
            // helmet differs.
            var (calm, vain) = (Live(seed, isVain: false), Live(seed, isVain: true));
            Assert.True(vain.Hp <= calm.Hp && vain.Mp <= calm.Mp, $"{seed}: {vain} instead of {calm}");
        }

        // SetStats below takes these by position and casts some of them, so the order must stay.
        BaseAttribute[] Stats() => [hero.baseAttr, hero.finalAttr, hero.maxAttr, hero.enhanceAttr, hero.equipEnhanceAttr];

        (int Hp, int Mp) Live(int seed, bool isVain)
        {
            Round.Drop();
            // A life changes its stats, so it works on copies and leaves start untouched for the
            // next one.
            var copy = Array.ConvertAll(start, static one => Clonable.DeepCopy(one)!);
            hero.SetStats((ActorAttribute)copy[0], (ActorAttribute)copy[1], (ActorAttribute)copy[2], copy[3], (EquipAttribute)copy[4]);
            // Two separate sources: if the changes drew from fate, the vain hero would meet other
            // blows than the calm one and the comparison would mean nothing.
            var (fate, whim) = (new Chance(seed), new Chance(seed + 1000));
            for (int i = 0; i < 12; i++)
            {
                if (isVain && whim.Range(0, 2) == 0) Change();
                int by = fate.Range(1, 25);
                // The upper bound is not drawn, so this gives 0 to 7 and only 7 begins a new
                // round. by runs from 1 to 24, and by / 5 may be 0.
                switch (fate.Range(0, 8))
                {
                    case 0: hero.LoseHpEx(by, 1); break;
                    case 1: hero.LoseHpEx(0.5f, 1); break;
                    case 2: hero.RestoreHp(by); break;
                    case 3: hero.LoseMagic(by / 5); break;
                    case 4: hero.RestoreMagic(by / 5); break;
                    case 5: hero.AttrMaxEnhance(new BaseAttribute { hp = by, magic = by / 8 }, true); break;
                    case 6: hero.AttrMaxEnhance(new BaseAttribute { hp = -by / 2 }, true); break;
                    default: Round.Drop(); break;
                }
            }
            // The helmet must be on at the end, or its 20 life and 3 mana would be missing from
            // one side of the comparison.
            if (!hero.CheckIsEquiped(EquipSlot.eHead)) Change();
            Assert.Equal(helmet, hero.GetEquipBySlot(EquipSlot.eHead));
            return (hero.Hp, hero.Mp);
        }

        void Change()
        {
            if (hero.CheckIsEquiped(EquipSlot.eHead)) Drag(Worn(EquipSlot.eHead), Bag(0));
            else Click(Bag(0), Input.RightButton);
        }
    }

    /// <summary>With Tab the other set is in his hands, and the old weapon is out of reach.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Card_and_drag_end_when_the_weapon_leaves_the_hand(bool isDragged)
    {
        // The first sword goes into one set and the second, after Tab, into the other.
        var (sword, other) = (Give(Sword, 0), Give(Sword, 1));
        Click(Bag(0), Input.RightButton);
        Press(global::Gorvath.Engine.Key.Tab);
        Click(Bag(1), Input.RightButton);
        if (isDragged)
        {
            // Pressed and moved but not released, so the drag is still under way when Tab is
            // pressed.
            Input.Feed(InputEvent.Press(Worn(EquipSlot.eMainHand)));
            Input.Feed(InputEvent.Move(Bag(3)));
            World.Frame();
            Assert.NotNull(BackpackSlot.mDraggedSlot);
        }
        else
        {
            Click(Worn(EquipSlot.eMainHand));
            Assert.True(Window.equipTip.Owner.IsActive);
        }
        Press(global::Gorvath.Engine.Key.Tab);
        World.Frame();
        Assert.False(Window.equipTip.Owner.IsActive);
        // The late release must not drop anything: both swords stay in their sets and place 3
        // stays empty.
        Input.Feed(InputEvent.Release(Bag(3)));
        World.Frame();
        Assert.Equal((sword, other), (hero.GetEquipBySlot(EquipSlot.eMainHand), hero.backupEquipList[(int)EquipSlot.eMainHand]));
        Drag(Worn(EquipSlot.eMainHand), Bag(3)); // the next one works
        Assert.Equal(sword, hero.itemList[3]);
    }

    /// <summary>
    /// However he plays with it, and whatever makes him weak or strong or binds his hand: no item is lost or doubled, none leaves a trace in
    /// his stats, and which ones work is settled at once.
    /// </summary>
    [Theory, InlineData(3), InlineData(20)]
    public void Random_clicks_and_drags_lose_nothing(int seed)
    {
        // Read before there are any items, to be compared when everything has been taken off
        // again.
        string bare = Stats();
        // The game's own rolls use the same source, so a seed gives the same items and the same
        // run.
        var random = Chance.Rules = new Chance(seed);
        for (int i = 0; i < 11; i++)
        {
            // Four swords first, then items of the qualities 1 to 3 in turn. Bonus and need vary
            // with the number: item 7 gives 3 more strength and needs 1.
            var item = i < 4 ? Give(Sword, i) : TreasureManager.GetRandomEquipListByQuality((EquipQuality)(1 + i % 3), 1)[0];
            (item.strength, item.requiredStrength) = (item.strength + i % 4, i % 6); // what he wears decides what else he can use
            (item.owner, hero.itemList[i]) = (hero, item);
        }
        var items = All().ToHashSet();
        // Bag and worn slots in one list, so a drag can go from any to any, even onto itself.
        Vector2[] slots = [.. Window.itemSlotList.Select(static slot => slot.Owner.WorldPosition),
            .. Window.equipSlotList.OfType<BackpackEquipSlot>().Select(static slot => slot.Owner.WorldPosition)];
        int lent = 0;
        for (int i = 0; i < 400; i++)
        {
            // Every tenth time he gets a strength between -3 and 3 and his second hand is opened
            // or closed.
            if (i % 10 == 0) Change(random.Range(-3, 4), random.Range(0, 2) == 0);
            var from = slots[random.Range(0, slots.Length)];
            if (random.Range(0, 3) == 0) Click(from, Input.RightButton);
            else if (random.Range(0, 8) == 0) Click(Window.switchBtn2.Owner.WorldPosition - new Vector2(random.Range(0, 2) * 51.5f, 0));
            else Drag(from, slots[random.Range(0, slots.Length)]);
            // The count finds an item that is there twice, which the set below would hide; the set
            // finds one that was replaced by another.
            Assert.Equal(items.Count, All().Count());
            Assert.Equal(items, [.. All()]);
            string settled = Effects();
            // Works the stats out again from what he wears. If this changes anything, the last
            // click had left them unsettled.
            hero.InitAttr(isReset: false, isInitEquip: false, isInitBase: false);
            Assert.Equal(settled, Effects());
        }

        // Takes the lent strength back, or the stats at the end could not equal the bare ones.
        Change(0, isHandFree: true);
        for (int set = 0; set < 2; set++)
        {
            // Both sets have to be emptied, and only the one in use can be dropped.
            hero.SwitchEquipFromBackup(set == 1);
            foreach (var slot in Enum.GetValues<EquipSlot>().Where(static slot => slot < EquipSlot.eMax)) BackpackEquipSlot.DropEquipBySlot(slot);
        }
        Assert.Equal(bare, Stats());

        void Change(int strength, bool isHandFree)
        {
            hero.isHelpSlotEnabled = isHandFree;
            // Only the difference is added: from 3 to -2 that is -5. So the lent strength never
            // piles up.
            hero.AttrMaxEnhance(new BaseAttribute { strength = strength - lent }, true);
            lent = strength;
        }

        string Effects() => $"{hero.HitRate} {hero.Strength} {string.Join(' ', hero.equipList.Select(static item => item?.isValid))}";
    }

    /// <summary>It is a share of his coat, too.</summary>
    [Fact]
    public void A_helmet_with_a_share_of_all_armor_is_better_than_one_with_a_little_more()
    {
        var (coat, worn) = (Give(Coat, 0), Give(Helmet, 1));
        (coat.maxDEF, worn.maxDEF) = (20, 4);
        Click(Bag(0), Input.RightButton);
        Click(Bag(1), Input.RightButton);
        var helmet = Give(Helmet, 0);
        helmet.maxDEF = 3;
        helmet.suffixList.Add(new EquipSuffixAttribute { type = EquipSuffixType.eArmorRate, minVal = 0.2f, maxVal = 0.2f });
        Click(Bag(0));
        // The share is taken from coat and helmet together: 0.2 of 20 + 3 is 4.6, shown as 5.
        // Against the 4 of the worn helmet that is better.
        Assert.Equal("3+5 ▲", Window.equipTip.first.attack.Text);
        int before = MaxArmor();
        Click(Bag(0), Input.RightButton);
        // Coat and old helmet make 24, coat and new one 23 + 4.6, rounded to 28.
        Assert.Equal(before + 4, MaxArmor());

        int MaxArmor()
        {
            // maxArmor is worked out here and would otherwise still show the armor from before the
            // change.
            hero.InitCurArmor();
            return hero.maxArmor;
        }
    }

    [Fact]
    public void A_shop_borrows_the_bag_sells_and_gives_it_back()
    {
        // The shop's panel is made from a template found by this path, so a bare one has to be
        // registered before the shop is shown.
        Templates.Register(GameData.GetRootPrefabPath(BackpackInit.equipShopPanel), static () =>
        {
            var panel = new SceneObject("shop");
            panel.Add<Stall>();
            return panel;
        });
        BackpackInit.Show(BackpackType.eEquipShop);
        World.Frame();
        Assert.False(Window.personalPanel.IsActive);
        var helmet = Give(Helmet, 2);
        int gold = GameData.userProperty!.goldCoins;
        Click(Bag(2), Input.RightButton); // explains
        Assert.True(Window.equipTip.Owner.IsActive && hero.itemList[2] == helmet);
        // Selling asks first, so the helmet is still there until the slot gets its answer.
        Click(Window.equipTip.sellBtn.Owner.WorldPosition);
        Assert.Equal(helmet, hero.itemList[2]);
        Window.itemSlotList[2].OnHintButtonClick(0);
        Assert.Equal((gold + helmet.GetPrice(), null), (GameData.userProperty.goldCoins, hero.itemList[2]));

        // Leaves with the shop still open. The change of scene must close it and return the slots,
        // or the bag shown below would be empty.
        CommonTooltip.Instance!.ShowLoading(GameData.GetGorvathLevelName());
        World.Run(3);
        Assert.False(BackpackInit.isOpen);
        BackpackInit.Show(BackpackType.eBackpack);
        Assert.True(Window.itemSlotList[0].Owner.IsShown);
    }

    [Fact]
    public void Only_the_dungeon_tells_which_floor_this_is()
    {
        Assert.NotNull(SceneObject.Find("floor"));
        GameScenes.Load(GameData.GetGorvathShopLevelName());
        World.Run(0.5f);
        Assert.Null(SceneObject.Find("floor"));
    }

    /// <summary>
    /// Empty places are left out, but an item that is in two places comes twice, which the counts
    /// rely on.
    /// </summary>
    private IEnumerable<EquipAttribute> All() => hero.itemList.Concat(hero.equipList).Concat(hero.backupEquipList).OfType<EquipAttribute>();

    private string Stats()
    {
        var total = hero.GetTotalAttrVal(AttrOperateAction.eGetAll);
        var rates = total.extAttr;
        // The rates are cut to three digits, so tiny remains of adding and subtracting floats do
        // not count as a trace.
        return $"{total.strength} {total.dex} {total.intelligence} {total.stamina} {total.hp} {total.magic} {total.maxDEF} " +
            $"{rates.hitRate:0.000} {rates.dodgeRate:0.000} {rates.criticalAtkRate:0.000} {rates.mf}";
    }

    /// <summary>
    /// The clone lets a test change its item without touching the shared map. The need is set to 0
    /// so that he can wear it unless a test says otherwise. Whatever lay in the place before is
    /// overwritten.
    /// </summary>
    private EquipAttribute Give(int id, int position)
    {
        var item = GameData.equipBaseMap![id].DeepClone<EquipAttribute>();
        (item.requiredStrength, item.owner) = (0, hero);
        hero.itemList[position] = item;
        Window.RefreshAll();
        return item;
    }

    private static Vector2 Bag(int position) => Window.itemSlotList[position].Owner.WorldPosition;

    private static Vector2 Worn(EquipSlot slot) => Window.equipSlotList[(int)slot]!.Owner.WorldPosition;

    private static void Click(Vector2 at, int button = Input.LeftButton)
    {
        // Lets the window settle after the last change before the pointer acts on it.
        World.Frame();
        Hand.Tap(at, button);
    }

    private static void Drag(Vector2 from, Vector2 to)
    {
        World.Frame();
        Input.Feed(InputEvent.Press(from));
        // The move comes in two steps with a frame between them, so that the drag has begun before
        // the release arrives. The end point and the release then share a frame.
        Input.Feed(InputEvent.Move(Vector2.Lerp(from, to, 0.5f)));
        World.Frame();
        Input.Feed(InputEvent.Move(to));
        Input.Feed(InputEvent.Release(to));
        World.Frame();
    }

    private sealed class Stall : BackpackSidePanel
    {
        public override void Init() => Owner.SetActive(true);
    }
}
