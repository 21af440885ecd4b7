/*
 * Plays props from the bar against a small board and compares what has changed, told as a short
 * text, with tables of expected texts. Use does this for one prop: it sets up the board, fills two
 * slots, lets Prepare or Replace add what the prop needs, empties the ledger, clicks, picks a
 * target if one is asked for, lets time pass and reads the ledger again. Tests with steps of their
 * own mostly build on Carry and UseOn. Monsters a, b and c in the texts are the places 0, 1 and 2
 * of Monsters.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What each prop does, on the board of <see cref="BoardTest"/>, when it is used from the bar.</summary>
public sealed class PropTests : BoardTest
{
    /// <summary>The prop, at whom it can be aimed, and what changes. The first one is taken.</summary>
    private static readonly (PropType Type, string Told)[] Props =
    [
        (PropType.eLuckyCoin, "life +145, souls -2"),
        (PropType.eFlyCutter, "at c: c dead"),
        (PropType.eHammer, "at abc: souls -2, a still"),
        (PropType.eExcalibur, "at abc: souls -1, a dead"),
        (PropType.eHorrorHelmet, "souls -2, a life -150, b life -200, c life -200"),
        (PropType.eLittleBloodBottle, "life +7, souls -2"),
        (PropType.eBigBloodBottle, "life +7, souls -2"),
        (PropType.eLittleMagicBottle, "mana +7, souls -2"),
        (PropType.eBigMagicBottle, "mana +7, souls -2"),
        (PropType.eSleep, "souls -2, a still, b still, c still"),
        (PropType.eDrill, "floor +1"),
        (PropType.ePortalEye, "souls -2"),
        (PropType.ePirateMachete, "at a: souls -1, a dead"),
        (PropType.eIceCrystal, "souls -2, a still, b still, c still"),
        (PropType.ePetrochemical, "at abc: souls -2, a powers -1, a still"),
        (PropType.eSuckStone, "at abc: life +7, souls -2, a life -7"),
        (PropType.eExchangeHpRate, "at abc: life +93, souls -2, a life -133"),
        (PropType.eCross, "souls -2, eUndeadEx"),
        (PropType.eTransfer, "at abc: souls -2, a moved"),
        (PropType.eTransferEx, "souls -2, a moved, b moved, c moved"),
        (PropType.eCriticalCall, "souls -2, eHitCall, eCriticalCall"),
        (PropType.eHitCall, "souls -2, eHitCall"),
        (PropType.eTrapMark, "souls -2, marks +3"),
        (PropType.eMonsterMark, "souls -2, marks +1"),
        (PropType.eUnblock, "souls -2, all around free"),
        (PropType.eHolyWater, "souls -2, eDebuffAntiByProp"),
        (PropType.eInjection, "life +10, mana +1, souls -2"),
        (PropType.eSoulHarvest, "at ab: souls +5, a dead"),
        (PropType.eTrapClean, "souls -2, covers -3"),
        (PropType.ePropMark, "souls -2, covers -1, eDrill found"),
        (PropType.eKillerByHp, "at abc: souls -2, a dead"),
        (PropType.eMagicGift, "mana +1, souls -2, b dead, not b has mana"),
        (PropType.eKeyGift, "at ab: souls -2, lying keys +1, a dead"),
        (PropType.eRandomGift, "life -3, souls -2, covers -5, a dead, b dead, c dead, not b has mana"),
        (PropType.eMasterKey, "souls -2, not exit locked"),
        (PropType.eCoinGift, "at ab: souls -2, lying gold +300, a dead"),
        (PropType.eResetBallista, "souls -2, not ballista spent"),
        (PropType.eLife2Coin, "souls -2, lying vials -1, lying gold +20"),
        (PropType.eAtkSunder, "at abc: souls -2, a blow -3"),
        (PropType.eExchangeHp, "at ab: souls -2, a life +100, b life -100"),
        (PropType.eLoseAllAffix, "souls -2, a powers -1, c powers -1"),
        (PropType.eKillerByAtk, "at ab: souls -2, a dead"),
        (PropType.ePetrochemicalAll, "souls -2, a still, b still, c still"),
        (PropType.eArmor2Hp, "life +9, armor -9, souls -2"),
        (PropType.eKillerByRandom, "souls -2, a dead"),
        (PropType.eExchangeEx, "at abc: souls -2, a life -296, a blow +296"),
        (PropType.ePropGift, "souls -2, eLuckyCoin instead"),
        (PropType.eAtkAll, "at ab: life -4, souls -2, b life -4"),
        (PropType.eMagicGiftEx, "souls -2, a has mana, c has mana"),
        (PropType.eKeyMark, "souls -2, shown keys +1"),
        (PropType.eBomb, "souls -2, a life -10, b life -10, c life -10"),
        (PropType.eSoul2Exp, "experience +10, souls -4"),
        (PropType.eMp2Hp, "life +100, mana -10, souls -2"),
        (PropType.eLoseAffix, "at a: souls -2, a powers -1"),
        (PropType.eProp2Soul, "souls +3"),
        (PropType.eMultiAttack, "at abc: souls -2, a life -10"),
        (PropType.eKillEliteMonster, "at c: c dead"),
        (PropType.eTurnoverGrid, "souls -2, covers -1"),
        (PropType.eAllMonsterAtkDown, "souls -2, a blow -2, b blow -2, c blow -2"),
    ];

    /// <summary>Where he is warned that it would change nothing, in the words of <see cref="BoardTest.Places"/>.</summary>
    private static readonly Dictionary<PropType, string> Vain = new()
    {
        [PropType.eLuckyCoin] = "whole again",
        [PropType.eFlyCutter] = "kept",
        [PropType.eHammer] = "again",
        [PropType.eExcalibur] = "kept",
        [PropType.eHorrorHelmet] = "immune kept boss",
        [PropType.eLittleBloodBottle] = "whole robbed",
        [PropType.eBigBloodBottle] = "whole robbed",
        [PropType.eLittleMagicBottle] = "whole robbed",
        [PropType.eBigMagicBottle] = "whole robbed",
        [PropType.eSleep] = "again",
        [PropType.eIceCrystal] = "again",
        [PropType.ePirateMachete] = "kept",
        [PropType.eExchangeHpRate] = "whole frail kept again",
        [PropType.eCross] = "again",
        [PropType.eCriticalCall] = "again",
        [PropType.eHitCall] = "again",
        [PropType.eTrapMark] = "open boss again",
        [PropType.eMonsterMark] = "open boss again",
        [PropType.eUnblock] = "open boss",
        [PropType.eHolyWater] = "again",
        [PropType.eInjection] = "whole robbed",
        [PropType.eTrapClean] = "open boss again",
        [PropType.ePropMark] = "open boss again",
        [PropType.eMagicGift] = "single boss again",
        [PropType.eRandomGift] = "boss",
        [PropType.eLoseAllAffix] = "again",
        [PropType.eArmor2Hp] = "whole robbed again",
        [PropType.eExchangeHp] = "frail kept",
        [PropType.eAtkAll] = "single kept",
        [PropType.eMagicGiftEx] = "boss again",
        [PropType.eKeyMark] = "open boss again",
        [PropType.eBomb] = "lonely kept stone boss",
        [PropType.eMp2Hp] = "whole robbed again",
        [PropType.eProp2Soul] = "whole robbed",
        [PropType.eMultiAttack] = "kept",
    };

    /// <summary>The same where luck takes the last one instead.</summary>
    private static readonly (PropType Type, string Told)[] Unlucky =
    [
        (PropType.ePropMark, "souls -2, covers -1, eDrill found"),
        (PropType.eKillerByRandom, "souls -2, c dead"),
        (PropType.eMultiAttack, "at abc: souls -2, a life -50"),
        (PropType.eTransfer, "at abc: souls -2, a moved"),
    ];

    /// <summary>The same for those that are on no list yet.</summary>
    private static readonly (Type Prop, string Told)[] Unlisted =
    [
        (typeof(InvisibleSkill), "souls -2, eInvisible"),
        (typeof(MbRestoreExSkill), "souls +5"),
        (typeof(ClonePropSkill), "souls -2, eBigBloodBottle instead"),
        (typeof(GreatShieldSkill), "souls -2, eBlockAll"),
        (typeof(ScalpelSkill), "at abc: souls -2, a life -75"),
        (typeof(SneerPuppetCallSkill), "souls -2, decoys +1"),
        (typeof(AntiPoisonSkill), "souls -2, poison -1"),
        (typeof(TurnOverAllGridsSkill), "souls -2"),
    ];

    /// <summary>One click spends nothing in vain.</summary>
    [Fact]
    public void Each_prop_warns_where_it_would_change_nothing()
    {
        // For these five TellVain is told false instead of true. A prop without an entry in Vain
        // is expected to tell the empty text, so a warning that is new for some prop has to be
        // added there.
        PropType[] unseen = [PropType.ePortalEye, PropType.eUnblock, PropType.ePropGift, PropType.eTransfer, PropType.eTransferEx];
        Ledger.Compare(Props.Select(static one => (one.Type, Vain.GetValueOrDefault(one.Type, ""))), type => TellVain(() =>
        {
            // The bar is emptied and filled inside the callback, so each call starts with a fresh
            // prop in place 0 and a bottle beside it.
            PropUIManager.LoseAllProp();
            PropUIManager.AddPropAtIndex(Row(type, 2), 0, leftCount: 2);
            PropUIManager.AddPropAtIndex(Row(PropType.eBigBloodBottle, 5), 1, 0);
            Prepare(type);
            return PropUIManager.GetPropSlotAtIndex(0)!.Owner;
        }, !unseen.Contains(type), type == PropType.eLuckyCoin ? 8 : 1));
    }

    /// <summary>
    /// A god gives mana for every use, and that is worth no prop. Only the leech turns it into life, for who has none left. Whoever can eat
    /// anything means the meal.
    /// </summary>
    [Theory]
    [InlineData(PropType.eLuckyCoin, 200, 5, "god", true)]
    [InlineData(PropType.eBigBloodBottle, 200, 5, "god", true)]
    [InlineData(PropType.eArmor2Hp, 200, 5, "god", true)]
    [InlineData(PropType.eMp2Hp, 200, 5, "god", true)]
    [InlineData(PropType.eMp2Hp, 100, 0, "god", false)]
    [InlineData(PropType.eMp2Hp, 100, 0, "meal", false)]
    [InlineData(PropType.eProp2Soul, 100, 5, "meal", true)]
    public void What_every_use_brings_along_rarely_makes_up_for_a_waste(PropType type, int life, int mana, string gift, bool isWarned)
    {
        SetUp();
        if (gift == "god") Me.Sati2God(GodAttribute.GetByType(GodType.eGodOfDesolation)!, isInGame: true);
        else HeroResotreHpByUsePropSkill.isEnable = true;
        CommonTooltipPanelBase.ClearList();
        var slot = Carry(type);
        PropUIManager.AddPropAtIndex(Row(PropType.eBigBloodBottle, 5), 1, 0);
        // Souls are full, so a refusal can't come from the price.
        MagicBltUI.IncreaseValToMax();
        (Me.Hp, Me.curArmor) = (life == 200 ? Me.MaxHp : life, 9);
        // Losing the difference leaves exactly the wanted mana; with 0 the whole stock goes.
        Me.LoseMagic(Me.Mp - mana);
        World.Frame();
        slot.OnLeftClick();
        // One flag answers both questions. A warned click shows the toast and leaves the prop in
        // its slot; an accepted one shows no such toast, and the prop, carried for a single use,
        // is gone. With the god, eMp2Hp must stay at full life but be used up at 100 life without
        // mana.
        Assert.Equal((isWarned, isWarned), (CommonTooltip.Instance!.toast.label.Text == Localization.Get("at_no_use_now"), slot.Owner.IsActive));
    }

    /// <summary>
    /// The coin only lends its slot here. Replace puts the unlisted skill in, but Use still goes by
    /// the type eLuckyCoin and so gives each of them the coin's 8 seconds.
    /// </summary>
    [Fact]
    public void Each_unlisted_prop_does_what_it_says() => Ledger.Compare(Unlisted, prop => Use(PropType.eLuckyCoin, prop));

    [Fact]
    public void Two_props_that_show_later()
    {
        SetUp();
        // Use sets up the board again, so this level is a fair start only while each SetUp begins
        // with the same one. The text of Use is ignored and the hero is asked directly.
        int level = Me.level;
        Use(PropType.eLuckyCoin, typeof(LevelUpgradeSkill));
        Assert.Equal(level + 1, Me.level);
        Use(PropType.eLuckyCoin, typeof(ElementalEnchantingSkill));
        Assert.Equal((true, MagicType.eFire), (Me.isEnchanting, Me.magicType));
    }

    [Theory, InlineData(typeof(PropMarkSkill)), InlineData(typeof(TrapCleanSkill)), InlineData(typeof(MonsterMarkSkill)), InlineData(typeof(TrapMarkSkill))]
    public void Who_searches_and_finds_nothing_learns_it(Type prop)
    {
        SetUp();
        // No cover has a known kind of content any more, so each search comes to nothing.
        foreach (var cover in GridWork.GetAllGridList()) cover.bindType = MaskGridBindType.eUnknow;
        PropUIManager.AddPropAtIndex(Row(PropType.eLuckyCoin, 2), 0, 0);
        var slot = PropUIManager.GetPropSlotAtIndex(0)!;
        Replace(slot, (PropSkillBase)Activator.CreateInstance(prop)!);
        // SetGrid is called directly, without a click on the slot, and no time passes before the
        // check, so the toast has to come at once.
        slot.propSkill!.SetGrid(TileGrid.FindTileGrid(Clearing)!);
        Assert.Equal(Localization.Get("at_searched_in_vain"), CommonTooltip.Instance!.toast.label.Text);
    }

    /// <summary>Who isn't seen is held up by nobody, until he strikes.</summary>
    [Fact]
    public void An_unseen_hero_opens_what_monsters_hold()
    {
        SetUp();
        var cover = GridWork.Get8GridList(Monsters[0].matrixPos)[0];
        GridWork.HoldCovers(Monsters[0].matrixPos);
        // The state is noted at three moments, because the same cover changes: held by the
        // monster, free once he is unseen, and held again after the click on the monster.
        List<GridState> states = [cover.gridState];
        new InvisibleSkill { btnObj = PropUIManager.GetPropSlotAtIndex(0)! }.SetTarget(Me);
        states.Add(cover.gridState);
        Monsters[0].OnLeftClick();
        Assert.Equal([GridState.eBlock, GridState.eUnblock, GridState.eBlock], [.. states, cover.gridState]);
    }

    [Fact]
    public void What_would_come_to_nothing_is_refused()
    {
        SetUp();
        PropUIManager.LoseAllProp();
        foreach (var cover in GridWork.GetAllGridList()) cover.OnlyOpenGrid();
        // With the covers open, no usable cell and no other prop in the bar, each of the three has
        // nothing to work on.
        GameData.usableGridList.Clear();
        PropSkillBase[] props = [new ClonePropSkill(), new SneerPuppetCallSkill(), new TurnOverAllGridsSkill()];
        // The lambda at the end compares keys with tips: a key must match its localized text,
        // while the empty one demands that the puppet is refused without a reason given.
        Assert.Equal(["ppc_clone_prop", "", "ppc_turnover_all"], props.Select(static prop =>
        {
            string tips = "";
            Assert.False(prop.CheckIsTrigger(ref tips));
            return tips;
        }), (key, tips) => tips == (key == "" ? "" : Localization.Get(key)));
    }

    /// <summary>Nobody is there, or there is the boss.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void The_board_grows_dim_for_nobody(bool isBossBattle)
    {
        SetUp();
        var slot = Carry(PropType.eLoseAffix);
        // In the boss battle the monsters stay, and the flag alone must keep the prop from asking
        // for a target. Otherwise the first three are killed beforehand. Both ways the choice
        // stays closed and no souls may be spent.
        if (isBossBattle) GameData.isBossBattle = true;
        else Monsters.Take(3).ToList().ForEach(Kill);
        int souls = MagicBltUI.MagicVal;
        slot.OnLeftClick();
        Assert.Equal((false, souls), (GameData.IsDirectionLayerActiving(), MagicBltUI.MagicVal));
    }

    /// <summary>The monster stays in the choice until he insists, or chooses another one.</summary>
    [Fact]
    public void A_target_on_which_it_is_wasted_takes_a_second_click()
    {
        SetUp();
        // Already stunned, the monster gains nothing from the hammer, and that is what brings the
        // warning.
        HeroStunSkill.Cast(Me, Monsters[0], 9);
        var slot = Carry(PropType.eHammer, leftCount: 3);
        slot.OnLeftClick();
        List<(int, bool)> told = [];
        // The first click brings the warning, the second follows 0.3 seconds later, too closely to
        // count as insisting, and the third, after a full second, spends one of the 3 uses and
        // closes the choice.
        foreach (float pause in (float[])[0.3f, 0.3f, 1])
        {
            World.Run(pause);
            Hand.Click(Monsters[0].Owner);
            told.Add((slot.propSkill!.GetLeftUseCount(), GameData.IsDirectionLayerActiving()));
        }
        Assert.Equal([(3, true), (3, true), (2, false)], told);
    }

    /// <summary>He was warned about the first one only.</summary>
    [Fact]
    public void Another_prop_for_the_same_target_is_another_question()
    {
        SetUp();
        PropUIManager.LoseAllProp();
        HeroStunSkill.Cast(Me, Monsters[0], 9);
        for (int place = 0; place < 2; place++) PropUIManager.AddPropAtIndex(Row(PropType.eHammer, 2), place, 0);
        for (int place = 0; place < 2; place++)
        {
            // The choice of the first hammer is still open after its warning and has to be closed
            // before the second can ask.
            GameData.ClearDirectionLayer();
            UseOn(Monsters[0], PropUIManager.GetPropSlotAtIndex(place)!);
            World.Run(1);
        }
        // Both are still there, as each has only been warned. If the question belonged to the
        // target alone, the second hammer's click would pass as insisting and use it up.
        Assert.Equal(2, PropUIManager.GetPropNum());
    }

    /// <summary>The first of the others has as much.</summary>
    [Fact]
    public void Life_is_traded_with_somebody_who_has_more_or_less()
    {
        var ledger = SetUp();
        var slot = Carry(PropType.eExchangeHp);
        (Monsters[1].Hp, Monsters[2].monsterLvlType) = (Monsters[0].Hp, MonsterLevelType.eNormal);
        // Throws away what the two changes above have done to the ledger. b now has the same life
        // as a, so a trade with it would change nothing, and c, made a normal monster, must be
        // taken instead.
        ledger.Tell();
        UseOn(Monsters[0], slot);
        Assert.Equal("souls -2, a life +100, c life -100", ledger.Tell());
    }

    /// <summary>It stands in the way of everybody else, too.</summary>
    [Fact]
    public void Stone_can_be_sent_away_and_is_not_struck()
    {
        var ledger = SetUp();
        var slot = Carry(PropType.eTransfer);
        // Petrified before the ledger is emptied, so the text tells only the move and not that a
        // stands still.
        PetrochemicalSkill.Petrify(Monsters[0]);
        ledger.Tell();
        UseOn(Monsters[0], slot);
        Assert.Equal("souls -2, a moved", ledger.Tell());
    }

    /// <summary>It must not be struck before, by a hand that clicks twice.</summary>
    [Theory, InlineData(PropType.eKeyGift, "lying keys +1"), InlineData(PropType.eCoinGift, "lying gold +300")]
    public void Who_becomes_a_gift_takes_no_more_clicks(PropType type, string gift)
    {
        var ledger = SetUp();
        Carry(type).OnLeftClick();
        World.Run(0.3f);
        // A blow with this much more damage would kill the monster. The first click picks it for
        // the prop; the second comes 0.3 seconds later and must not strike, or no gift would be
        // left lying.
        Me.dmgAllBuff = 999;
        for (int click = 0; click < 2; click++)
        {
            Pointer.Click(Monsters[0].Owner);
            World.Run(0.3f);
        }
        World.Run(1);
        // Only the gift is looked for, since the ledger was not emptied after the setup and may
        // tell more.
        Assert.Contains(gift, ledger.Tell());
    }

    /// <summary>What is picked up meanwhile finds another place.</summary>
    [Fact]
    public void A_present_keeps_its_place_until_it_is_open()
    {
        SetUp();
        Carry(PropType.ePropGift).OnLeftClick();
        // Added while the present is still opening. The drill must land in place 1, which shows
        // that place 0 was not given away.
        PropUIManager.AddProp(Row(PropType.eDrill, 2), 0);
        World.Run(2);
        Assert.Equal((2, PropType.eDrill), (PropUIManager.GetPropNum(), PropUIManager.GetPropSlotAtIndex(1)!.propType));
    }

    [Fact]
    public void Who_dies_of_a_mad_monster_is_told_so()
    {
        SetUp();
        // A wrong name is put in first, so the check can't pass on a name that was there before.
        GameData.SetHeroDieByEvent("somebody else");
        SkillFxManager.ShowAtkAllFx(Monsters[0], Me, true);
        World.Run(2);
        Assert.Equal(Monsters[0].actorName, GameData.GetHeroDieName());
    }

    /// <summary>The prop takes half a second, and a hasty hand strikes meanwhile.</summary>
    [Fact]
    public void Whom_a_blow_kills_before_the_prop_does_dies_once()
    {
        SetUp();
        (Monsters[0].Hp, Monsters[0].curArmor) = (1, 0);
        int kills = GameData.curLvlKilledMonsterCount;
        UseOn(Monsters[0], Carry(PropType.eKillerByHp));
        // Still within the half second of the prop, counted from the click in UseOn. With 1 life
        // and no armor the monster dies of the blow at once. The 2 seconds afterwards let the prop
        // finish, which must not count a second kill.
        World.Run(0.35f);
        Hand.Click(Monsters[0].Owner);
        Assert.Equal(ActorState.eDied, Monsters[0].state);
        World.Run(2);
        Assert.Equal(kills + 1, GameData.curLvlKilledMonsterCount);
    }

    [Fact]
    public void Each_prop_does_what_it_says()
    {
        // The rows must name each prop type once and in the order of the enum, apart from eUnknow
        // and eMax. A new type fails here until it has a row in its place.
        Assert.Equal(Enum.GetValues<PropType>().Except([PropType.eUnknow, PropType.eMax]), Props.Select(static one => one.Type));
        Ledger.Compare(Props, type => Use(type));
        // The same with luck at the far end, where the last choice is taken: eKillerByRandom kills
        // c here and a in the table before.
        Ledger.Compare(Unlucky, type => Use(type, nth: 99));
    }

    [Fact]
    public void Every_prop_but_one_heals_who_can_eat_anything()
    {
        // Set before Use, so the flag has to outlast the SetUp inside it. The hammer is the one
        // that must give no life.
        HeroResotreHpByUsePropSkill.isEnable = true;
        Assert.Equal("life +9, souls -2, eHitCall", Use(PropType.eHitCall));
        Assert.Equal("at abc: souls -2, a still", Use(PropType.eHammer));
    }

    /// <summary>The coin lies on its deadly face for three seconds.</summary>
    [Fact]
    public void Nobody_runs_away_from_a_fallen_coin()
    {
        SetUp();
        // Replaces the luck that SetUp has arranged, so it has to come after it.
        Chance.Rules = new Certain { Fate = 0 };
        PropUIManager.AddPropAtIndex(Row(PropType.eLuckyCoin, 2), 0, 0);
        PropUIManager.GetPropSlotAtIndex(0)!.OnLeftClick();
        World.Run(6);
        Assert.Equal(ActorState.eAlive, Me.state);
        // After 6 seconds the hero still lives, though the coin has already fallen. Saving now
        // must not let him off: it kills him at once and leaves the stash empty, so there is no
        // run to come back to.
        GameData.StashData(true);
        Assert.Equal((ActorState.eDied, HeroDieType.eLuckyCoin, ""), (Me.state, GameData.GetHeroDieType(), Preferences.GetString("QVXStash")));
    }

    [Fact]
    public void The_compass_shows_the_exit()
    {
        Dungeon.Enter(7);
        // The prop comes straight from the shared table and not from Row, so it has its own price,
        // and the souls are filled up to pay it.
        MagicBltUI.IncreaseValToMax();
        PropUIManager.AddPropAtIndex(GameData.propMap![PropType.ePortalEye], 0, 0);
        PropUIManager.GetPropSlotAtIndex(0)!.OnLeftClick();
        Assert.True(GameData.exitPortal!.fxObj.Exists());
    }

    /// <summary>It costs 2 souls, and has the value 7.9 where the row's value counts.</summary>
    /// <param name="unlisted">In the place of the listed one.</param>
    /// <param name="nth">Whom luck takes of several.</param>
    private string Use(PropType type, Type? unlisted = null, int nth = 0)
    {
        var ledger = SetUp(nth);
        PropUIManager.LoseAllProp();
        PropUIManager.AddPropAtIndex(Row(type, 2), 0, 0);
        // A neighbour for props that look at others: ClonePropSkill, for one, turns slot 0 into
        // this bottle.
        PropUIManager.AddPropAtIndex(Row(PropType.eBigBloodBottle, 5), 1, 0);
        if (unlisted is null) Prepare(type);
        else Replace(PropUIManager.GetPropSlotAtIndex(0)!, (PropSkillBase)Activator.CreateInstance(unlisted)!);
        // Reading the ledger starts it afresh, so nothing that SetUp, Prepare or Replace did shows
        // up in the result.
        ledger.Tell();
        PropUIManager.GetPropSlotAtIndex(0)!.OnLeftClick();
        string aim = "";
        if (GameData.IsDirectionLayerActiving())
        {
            // Whatever is shown in the layer of choice can be aimed at. Monsters are named by
            // their place in Monsters, so places 0 and 1 give "at ab: ", while cells get no such
            // text.
            List<GridBase> targets = [.. GameData.GetLayerByName(BoardLayer.Choice)!.All<GridBase>().Where(static one => one.Owner.IsShown)];
            if (targets.Count == 0) return "nobody to aim at";
            if (targets[0] is Monster) aim = "at " + string.Concat(targets.OfType<Monster>().Select(one => (char)('a' + Array.IndexOf(Monsters, one)))) + ": ";
            World.Run(0.3f);
            // A target at the clearing is preferred, because the check for free cells below looks
            // around that very place. Without one the first target is taken.
            Hand.Click((targets.Find(one => one.matrixPos == Clearing) ?? targets[0]).Owner);
        }
        // The coin needs the longest to fall. The mark on keys is read after only 0.2 seconds,
        // when the table expects one more shown key; the others have 3 seconds to finish.
        World.Run(type switch { PropType.eLuckyCoin => 8, PropType.eKeyMark => 0.2f, _ => 3 });
        string told = aim + ledger.Tell();
        // This text and the two after it are read from the board and the bar, not from the ledger,
        // so they stand behind its text in this fixed order.
        if (GridWork.Get8GridList(Clearing).TrueForAll(static cover => cover.gridState == GridState.eUnblock)) told += ", all around free";
        var found = GameData.GetLayerByName(BoardLayer.Things)!.All<PropItem>().FirstOrDefault(static one => one.Owner.IsShown);
        if (found != null) told += $", {found.propType} found";
        // A spent slot still answers with the type it had, so only a prop that puts another one in
        // its own place is told here, as ePropGift does with eLuckyCoin.
        if (PropUIManager.GetPropSlotAtIndex(0)!.propType != type) told += $", {PropUIManager.GetPropSlotAtIndex(0)!.propType} instead";
        return told;
    }

    /// <summary>Nothing else, and each use costs 2 souls.</summary>
    private static PropUI Carry(PropType type, int leftCount = 0)
    {
        // Other props are lost first, so slot 0 holds the only one. With leftCount 0 the first use
        // takes the prop away.
        PropUIManager.LoseAllProp();
        PropUIManager.AddPropAtIndex(Row(type, 2), 0, leftCount);
        return PropUIManager.GetPropSlotAtIndex(0)!;
    }

    private static void UseOn(Monster monster, PropUI slot)
    {
        // Meant for props that ask for a target. Where none is asked for, the click on the monster
        // would be a blow.
        slot.OnLeftClick();
        World.Run(0.3f); // a double click on a cell is one
        Hand.Click(monster.Owner);
    }

    private static void Replace(PropUI slot, PropSkillBase skill)
    {
        slot.propSkill = skill;
        // The slot was filled for another type, so the new skill is tied to the slot, its row and
        // the hero by hand. All three must be in place before the frame runs and before the slot
        // is clicked.
        skill.btnObj = slot;
        skill.SetSkillAttr(slot.propAttr);
        skill.SetOwner(Me);
        // The scalpel works with 0.25 instead of the 7.9 from Row, and the table expects a to lose
        // 75 life by it.
        if (skill is ScalpelSkill) slot.propAttr!.effectVal = 0.25f;
        if (skill is AntiPoisonSkill) Poison();
        World.Frame();
    }

    private static void Poison()
    {
        // The poison is laid on him before Use empties the ledger, so it counts as there from the
        // start and the cure is told as "poison -1".
        var poison = MonsterSkillImpBase.AddInst<MPosionSkill>(MonsterActiveSkillType.ePoison);
        poison.SetSkillAttr(new SkillBaseAttribute { round = 3, val = 1 });
        poison.SetTarget(Me);
        poison.AutoWork();
    }

    private static PropAttribute Row(PropType type, int souls)
    {
        // A deep copy, because the table in GameData is shared and the changes below must not stay
        // in it. The 7.9 shows how a fraction becomes life: the blood bottles give 7, so it is cut
        // and not rounded.
        var row = GameData.propMap![type].DeepClone<PropAttribute>();
        (row.soulCost, row.effectVal, row.destroyCounter) = (souls, 7.9f, 1);
        return row;
    }

    /// <summary>What it needs beside the board.</summary>
    private void Prepare(PropType type)
    {
        // Runs after the slots are filled and before the ledger is emptied, so these changes are
        // not told. A type without a case needs only the frame at the end.
        switch (type)
        {
            case PropType.eKillerByAtk:
                Me.Hp = 3;
                break;
            case PropType.eKillerByRandom:
                // One life less for c. The tables expect a to die where luck takes the first, and
                // c where it takes the last.
                Monsters[2].Hp--;
                break;
            case PropType.eArmor2Hp:
                // eArmor2Hp turns this into life one for one: armor -9, life +9.
                Me.curArmor = 9;
                break;
            case PropType.eSoul2Exp:
                Me.lvlMax += 2; // some kills may teach him, too
                // The row's souls -4 and experience +10 go with the souls left here, so this
                // number can't be changed alone.
                MagicBltUI.DecreaseVal(46);
                break;
            case PropType.eTransferEx:
                // Three monsters are to move, so three empty covers are opened to give them
                // somewhere to go. FindAll makes a list of its own, so opening covers doesn't
                // disturb the search.
                foreach (var one in GridWork.GetAllGridList().FindAll(static one => one.bindType == MaskGridBindType.eUnknow).Take(3)) one.OnlyOpenGrid();
                break;
            case PropType.eLife2Coin:
                InteractivePool.GenerateBlood(Clearing, isDisplay: true);
                break;
            case PropType.eMasterKey:
                GameData.exitPortal!.isLocked = true;
                GameData.exitPortal.Owner.SetActive(true);
                break;
            case PropType.eResetBallista:
                ((BallistaAuxiliary)InteractivePool.GenerateAuxiliary(Clearing, AuxiliaryType.eBallista, true)!).SetDirection(ToolTipAlignType.eLeft);
                // Gives the ballista time to fire, so that there is a spent one to reset.
                World.Run(1);
                break;
            case PropType.ePropMark:
                // A drill is laid under a cover and kept inactive, so Use can tell by its being
                // shown that the prop has found it.
                var lying = Templates.Instantiate(GameData.GetBattlePrefabPath("prop_item"), GameData.GetLayerByName(BoardLayer.Things), isActive: false);
                lying.Need<PropItem>().propType = PropType.eDrill;
                Put(GridWork.GetUsableGridList()[0], MaskGridBindType.eProp, lying);
                break;
        }
        World.Frame();
    }
}
