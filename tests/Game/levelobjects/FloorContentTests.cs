/*
 * Checks what lies on a dungeon floor: props, boxes, vials, statues, graves, and the generators
 * that place them. Many tests put one thing on the cell Middle, let the World run so that it
 * settles, call its OnLeftClick and read what changed in shared static state such as GameData,
 * GodAttribute, Hero or the current tooltip panel. Because that state outlives a single step,
 * tests set what they rely on first and clear open panels before asking whether a new one appears.
 * Others enter floor after floor and hold the generated content against the data tables.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class FloorContentTests : ThingTest
{
    /// <summary>On a full bar a prop changes places with the last one, and each keeps its uses.</summary>
    [Fact]
    public void Props_swap_on_a_full_bar()
    {
        PropType[] types = [PropType.eLittleBloodBottle, PropType.eInjection, PropType.eResetBallista];
        foreach (var type in types) PropUIManager.AddProp(GameData.propMap![type], 0);
        PropUIManager.GetPropSlotAtIndex(1)!.propSkill?.SetLeftUseCount(2);
        PropPool.DropPropTest(PropType.eInjection, "prop");
        World.Run(0.1f);
        // Single throws unless exactly one prop is shown, so hidden items in the layer have to be
        // filtered out first.
        var lying = GorvathScene.GetInstance()!.GetLayer(BoardLayer.Things).All<PropItem>().Single(static one => one.Owner.IsShown);
        lying.OnLeftClick();
        // The prop picked up comes in at the front and the last one is pushed out: bottle,
        // injection, ballista reset becomes injection, bottle, injection, and the reset now lies
        // on the floor in the same item.
        Assert.Equal([PropType.eInjection, PropType.eLittleBloodBottle, PropType.eInjection], PropUIManager.GetPropsTypeList());
        Assert.Equal(PropType.eResetBallista, lying.propAttr!.type);
        lying.OnLeftClick();
        // The second click brings the reset back to the front and lays down the injection that had
        // moved to the last place.
        Assert.Equal([PropType.eResetBallista, PropType.eInjection, PropType.eLittleBloodBottle], PropUIManager.GetPropsTypeList());
        Assert.Equal(PropType.eInjection, lying.propAttr!.type);
        PropUIManager.LoseAllProp();
        // With the bar empty there is nothing to change places with, so the prop is simply taken
        // and its item disappears.
        lying.OnLeftClick();
        Assert.Equal((1, false), (PropUIManager.GetPropNum(), lying.Owner.IsShown));
    }

    /// <summary>Somebody can be sent there again.</summary>
    [Theory]
    [InlineData("prop_item"), InlineData("key"), InlineData("hint"), InlineData("blood")]
    [InlineData("morvane"), InlineData("plant"), InlineData("conquer"), InlineData("treasure_box_in_main_game")]
    public void What_is_taken_leaves_room(string kind)
    {
        // Made inactive, so that its cell, prop type or stone grade is already set when it becomes
        // active.
        var made = Templates.Instantiate(GameData.GetBattlePrefabPath(kind), GameData.GetLayerByName(BoardLayer.Things), isActive: false);
        var thing = made.Get<GridBase>()!;
        thing.MatrixPos = Middle;
        if (thing is PropItem prop) prop.propType = PropType.eHammer;
        if (thing is MorvaneMono stone) (stone.type, stone.subType, stone.isInScene) = (SceneStarType.eCopper, SceneStarSubType.eTypeI, true);
        made.SetActive(true);
        World.Frame();
        // The cell is taken off the list by hand, so finding it there afterwards proves that the
        // click gave it back.
        GameData.usableGridList.Remove(Middle);
        thing.OnLeftClick();
        Assert.Contains(Middle, GameData.usableGridList);
    }

    [Fact]
    public void Every_row_has_its_object()
    {
        // A generator that returns null, or an object without the expected component, yields null
        // through the ?. chain and fails for that key just as a wrong type does.
        Assert.All(GameData.trapBaseMap!.Keys, static type => Assert.Equal(type, InteractivePool.GenerateTrap(Middle, type, false)?.Get<TrapBase>()?.type));
        Assert.All(GameData.terrainBaseMap!.Keys, static type =>
            Assert.Equal(type, InteractivePool.GenerateTerrain(Middle, type, false)?.Get<TerrainItem>()?.Type));
        Assert.All(GameData.auxiliaryBaseMap!.Keys, static type => Assert.Equal(type, InteractivePool.GenerateAuxiliary(Middle, type, false)?.type));
    }

    [Fact]
    public void An_empty_box_hides_nobody()
    {
        GridWork.FindMaskGrid(Middle)!.OnlyOpenGrid();
        var monster = Stand(Middle);
        monster.FitPosition();
        MonsterBase.ForceDropTreasureBox(Middle, monster.Owner.Position, 5);
        var box = GameData.GetLayerByName(BoardLayer.Things)!.All<TreasureBoxMainGame>().Last();
        box.attr.tokenCoins = 1;
        World.Run(0.1f);
        Dungeon.CloseTips();
        // The box starts out on top: pointing at the monster's own position hits the box.
        Assert.Same(box.Owner, Pointer.At(monster.Owner.WorldPosition));
        box.onTreasureBoxBtnClick(1);
        World.Run(0.1f);
        // The emptied box stays visible, so the pointer must now pass it by and reach the monster,
        // not merely find the box gone.
        Assert.True(box.Owner.IsShown);
        Assert.Same(monster.Owner, Pointer.At(monster.Owner.WorldPosition));
    }

    /// <summary>Else two could be called to one cell, and nobody reaches the lower one.</summary>
    [Fact]
    public void Where_a_vial_lies_nobody_is_called()
    {
        GameData.AddUsableGrid(Middle); // somebody has died there
        var vial = InteractivePool.GenerateBlood(Middle, isDisplay: true).Need<BloodItem>();
        // Generating the vial has to remove the cell that was added just before; clicking the vial
        // puts it back.
        Assert.DoesNotContain(Middle, GameData.usableGridList);
        vial.OnLeftClick();
        Assert.Contains(Middle, GameData.usableGridList);
    }

    /// <summary>A second god hears of the first one, and a statue listens once.</summary>
    [Fact]
    public void Statues_turn_the_hero_to_their_god()
    {
        // Reset so that the first pass counts as the first worship and opens its special panel.
        Preferences.SetInt("first_worship_god", 0);
        // The order matters, because the belief from the first pass carries over: turning to the
        // god of rock betrays nobody, and turning to the god of magic then leaves him and makes
        // the count 1.
        foreach (var (type, betrayals) in ((GodType, int)[])[(GodType.eGodOfRock, 0), (GodType.eGodOfMagic, 1)])
        {
            var statue = Templates.Instantiate(GameData.GetBattlePrefabPath("god"), GameData.GetLayerByName(BoardLayer.Things)).Need<GodGrid>();
            (statue.god, statue.MatrixPos) = (GameData.godMap![type], Middle);
            World.Frame();
            statue.OnLeftClick();
            Panel<CommonTooltipGodBox>(CommonTooltip.selectBox).OnBelieveBtnClick();
            Assert.Equal((type, betrayals), (GodAttribute.curGod?.type, GodAttribute.betrayalCounts));
            Assert.Equal(betrayals == 0, CommonTooltipPanelBase.currentPanel is CommonTooltipFirstWorshipPanel);
            // The believing may have left a panel open; without clearing it, the check for null
            // below would say nothing about the second click.
            CommonTooltipPanelBase.ClearList();
            statue.OnLeftClick();
            Assert.Null(CommonTooltipPanelBase.currentPanel);
            Assert.Equal(string.Format(Localization.Get("at_god_is_yours"), statue.god!.name), CommonTooltip.Instance!.toast!.label.Text);
            // With the flag down, only the hero's present belief can keep the statue from asking
            // again.
            statue.used = false; // as another one of the same god
            statue.OnLeftClick();
            Assert.Null(CommonTooltipPanelBase.currentPanel);
        }
    }

    /// <summary>He looks like a broom, and a click that was not meant for him must not cost a blessing.</summary>
    [Fact]
    public void The_confessor_asks_before_he_parts_somebody_from_his_god()
    {
        var confessor = Templates.Instantiate(GameData.GetBattlePrefabPath("cleaner_npc"), GameData.GetLayerByName(BoardLayer.Things)).Need<CleanerNpc>();
        confessor.MatrixPos = Middle;
        Hero.Sati2God(GameData.godMap![GodType.eGodOfRock], isInGame: true);
        CommonTooltipPanelBase.ClearList();
        List<(GodType?, int)> left = [];
        // Cancel has to come first, since confirming takes the god away and leaves nothing to ask
        // about.
        foreach (string answer in (string[])["cancelBtn", "confirmBtn"])
        {
            confessor.OnLeftClick();
            var question = Panel<CommonTooltipHint>(CommonTooltip.hint);
            Assert.True(question.cancelBtn.Owner.Need<UIButton>().IsPlate()); // a pad begins there
            (answer == "cancelBtn" ? question.cancelBtn : question.confirmBtn).OnClick();
            left.Add((GodAttribute.curGod?.type, Hero.godBuffSkillList.Count));
        }
        // After cancel the god and his one blessing are still there; after confirm both are gone.
        Assert.Equal([(GodType.eGodOfRock, 1), (null, 0)], left);
        confessor.OnLeftClick();
        // With no god left the click gives only a toast, and a late answer must neither open a
        // panel nor replace that toast.
        confessor.OnHintButtonClick(0); // the answer to an older question
        Assert.Equal((null, Localization.Get("at_no_god_to_leave")), (CommonTooltipPanelBase.currentPanel, CommonTooltip.Instance!.toast.label.Text));
    }

    /// <summary>The player may have changed it since that hero died.</summary>
    [Fact]
    public void What_lies_in_a_grave_is_named_in_the_present_language()
    {
        var (row, prefix) = (GameData.equipBaseMap!.Values.First(), EquipPrefixAttribute.GetAllDataFromDb()![0]);
        // The expected name is built from the prefix and the table row as they read now, while the
        // stored items carry a different text.
        string name = $"{LanguageTable.Text(prefix.affixName)} {row.name}";
        // Works on a deep clone, so renaming the item leaves the shared table row alone, and each
        // call gives a separate item.
        EquipAttribute Old()
        {
            var item = row.DeepClone<EquipAttribute>();
            (item.name, item.quality, item.magicPrefixId) = ("as it was called", EquipQuality.eMagic, prefix.id);
            return item;
        }
        var gift = new HeroGiftInfo { type = HeroType.eWitch, equip1 = Old(), equip2 = Old() };
        // The grave gets its content from this preference, stored as encrypted text, so it is
        // written before the grave is made.
        Preferences.SetString("HeroGift", CommonUtils.EncryptData(gift.ChangeToString()));
        // Slots are set to null rather than removed, which keeps the list's length; afterwards the
        // only equipment in it is what the grave gave.
        for (int i = 0; i < Hero.itemList.Count; i++) Hero.itemList[i] = null;
        var grave = Templates.Instantiate(GameData.GetBattlePrefabPath("tomb_stone"), GameData.GetLayerByName(BoardLayer.Things)).Need<TombStone>();
        grave.MatrixPos = Middle;
        World.Frame();
        grave.OnLeftClick();
        Panel<CommonTooltipTombStone>(CommonTooltip.tombStoneTip).OnConfirmClick();
        Assert.Equal([name, name], Hero.itemList.OfType<EquipAttribute>().Select(static item => item.name));
    }

    [Fact]
    public void One_box_is_opened_after_the_other()
    {
        foreach (var cell in (Vector2[])[Middle, Middle + Vector2.UnitX])
        {
            MonsterBase.ForceDropTreasureBox(cell, GridBase.GetPositionInGameScene((int)cell.X, (int)cell.Y), 5);
            // The first box may still be in the layer on the second pass, so the box is found by
            // its cell.
            var box = GameData.GetLayerByName(BoardLayer.Things)!.All<TreasureBoxMainGame>().Single(one => one.matrixPos == cell);
            box.attr.tokenCoins = 1; // more than a pile of coins
            box.OnLeftClick();
            World.Run(1);
            Assert.IsType<CommonTooltipTreasureBox>(CommonTooltipPanelBase.currentPanel);
            // Otherwise the window of the first box would satisfy the check for the second.
            CommonTooltipPanelBase.ClearList();
        }
    }

    /// <summary>Hell is deeper, and from nightmare on the mirror is sold.</summary>
    [Theory, InlineData(SceneMode.eNormal, 19, false), InlineData(SceneMode.eNightmare, 19, true), InlineData(SceneMode.eHell, 24, true)]
    public void The_difficulty_says_where_gods_wait_and_what_is_sold(SceneMode mode, int last, bool isMirrorSold)
    {
        GameData.sceneMode = mode;
        // Tests both sides of the border: in hell, floor 24 still has gods to offer and floor 25
        // has none.
        Assert.Equal([true, false], ((int[])[last, last + 1]).Select(static floor =>
            GodAttribute.GetGodListBySceneLevel(GameData.godMap!, floor, isSubScene: false).Count > 0));
        Assert.Equal(isMirrorSold, GameData.propMap![PropType.eExchangeHp].canSell);
    }

    [Fact]
    public void Monsters_keep_to_their_depth()
    {
        for (int floor = 1; floor < 20; floor++)
        {
            Dungeon.Enter(floor);
            // The first argument is the larger set: each kind generated must be allowed on this
            // floor, but not each allowed kind has to turn up. Special scenes are left out of this
            // check, though not of the next one.
            if (SpecialSceneManager.curSpecialScene is null) Assert.Subset(Kinds(floor), GameData.curLvlMonsterBaseMap.Keys.ToHashSet());
            if (floor < 6) Assert.InRange(GameData.monsterList.Count(static one => one.skillList.Count > 0), 0, 1); // beginners meet one who casts
        }

        // Gathers the monster ids the tables allow on a floor, from all rows whose range includes
        // it, both ends counted.
        static HashSet<int> Kinds(int floor)
        {
            var kinds = new HashSet<int>();
            foreach (var row in MonsterDistributionNormalAttribute.GetAllDataFromDb()!.Where(row => row.floorMin <= floor && floor <= row.floorMax))
            {
                // Follows the chain of sub-templates and adds the monsters of each link. It ends
                // only when GetById finds no row, so the table must not contain a loop.
                for (var next = row; next != null; next = MonsterDistributionNormalAttribute.GetById(next.subTemplete))
                    kinds.UnionWith(MonsterDistributionSubNormalAttribute.GetMonsterIdList(next.id, SceneMode.eNormal));
            }
            return kinds;
        }
    }

    /// <summary>What blocks the way never stands beside its like, and nothing comes more often than its row allows; behind gates, too.</summary>
    [Fact]
    public void Floors_and_side_levels_keep_to_their_plans()
    {
        // Counted over all floors, because the checks on neighbours and numbers would also pass if
        // nothing were ever generated.
        int blockers = 0, devices = 0, props = 0;
        for (int floor = 1; floor < 20; floor++)
        {
            Dungeon.Enter(floor);
            Check();
            Assert.True(SubScene.GenerateSubScene());
            World.Run(0.1f);
            Assert.Equal(25, GameData.maskList.Count);
            // The same rules are checked a second time, now on the side level that has replaced
            // the floor's covers.
            Check();
            Assert.Empty(GridWork.GetGridListByBindType(MaskGridBindType.eProp));
            // A monster can be both bound to a cover and in the visible list; Union compares the
            // objects and counts it once.
            int monsters = GridWork.GetGridListByBindType(MaskGridBindType.eMonster).Select(static cover => cover.bindObject)
                .Union(GameData.visiableMonsterList.Select(static one => one.Owner)).Count(); // who shoots may have seen him
            Assert.Equal(SubSceneManager.subSceneMonsterCount, monsters);
            // The division is between whole numbers if maxAppear is one: 7 would allow 7 / 2 + 2 =
            // 5 monsters.
            Assert.InRange(monsters, 1, GameData.sceneMonsterAttr!.maxAppear / 2 + 2);
            // Left before the next round, so that the next floor is not entered from inside the
            // side level.
            SideView.Leave();
        }
        Assert.True(blockers > 0 && devices > 0 && props > 0, $"{blockers} blockers, {devices} devices, {props} props");

        // Checks the present board, whether floor or side level, and adds what it finds to the
        // counters outside.
        void Check()
        {
            List<MaskGrid> covers = [.. GameData.maskList.Where(static cover => cover.bindObject.Exists())];
            foreach (var cover in covers.Where(IsBlocker))
            {
                blockers++;
                Assert.DoesNotContain(GridWork.Get8GridList(cover.matrixPos), IsBlocker);
            }
            var lying = covers.Select(static cover => cover.bindObject!.Get<PropItem>()).OfType<PropItem>().Select(static one => one.propType).ToList();
            props += lying.Count;
            // Distinct keeps the first of each type in order, so the two sequences are equal only
            // if no prop type lies there twice.
            Assert.Equal(lying.Distinct(), lying);
            Assert.InRange(lying.Count, 0, GameData.sceneAttr!.propMax);
            // Placed after the checks on blockers and props, so those hold for themed floors too;
            // only the device limits are skipped.
            if (SpecialSceneManager.curSpecialScene != null) return; // a theme has its own: six tombs, say
            var made = covers.Select(static cover => cover.bindObject!.Get<AuxiliaryBase>()).OfType<AuxiliaryBase>().ToList();
            devices += made.Count;
            // Each type is held to the limit in its own row, not to a common one.
            Assert.All(made.CountBy(static one => one.type), static kind => Assert.InRange(kind.Value, 1, GameData.auxiliaryBaseMap![kind.Key].appearNums));
            // The range relies on the order of the enum: a member put between these two would be
            // counted as a temple as well.
            Assert.InRange(made.Count(static one => one.type is >= AuxiliaryType.eLifeTemple and <= AuxiliaryType.eResistTemple), 0, 1);
        }
    }

    /// <summary>The ordinary dungeon is short enough.</summary>
    [Theory, InlineData(GameMode.eInfinite, 9, true), InlineData(GameMode.eInfinite, 10, false), InlineData(GameMode.eNormal, 10, true)]
    public void Temples_become_rare_for_who_has_used_ten(GameMode mode, int used, bool isFound)
    {
        Chance.Rules = new Certain { Fate = 0.5f };
        (GameData.gameMode, TempleAuxiliaryBase.usedCounts) = (mode, used);
        (GameData.interactiveAttr!.mainAuxiliaryRate, GameData.interactiveAttr.mainAuxiliaryType) = (1, AuxiliaryType.eTemple);
        // Called once mode, count, rate and type are set. With the rate at 1 and the type fixed,
        // the cases differ only in mode and count.
        InteractivePool.InitInteractivePool();
        // In the infinite mode nine used temples still allow another and ten give null; in the
        // normal mode ten make no difference.
        Assert.Equal(isFound, InteractivePool.GenerateAuxiliary(Middle, AuxiliaryType.eUnknow, false) != null);
    }

    /// <summary>
    /// Any terrain or a rock trap bars the way; a cover with nothing bound to it does not.
    /// </summary>
    private static bool IsBlocker(MaskGrid cover) => cover.bindObject is { } hidden && (hidden.Get<TerrainItem>() != null || hidden.Get<RockTrap>() != null);
}
