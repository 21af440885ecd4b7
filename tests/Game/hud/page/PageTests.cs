/*
 * Checks the battle page around the board: icons of states, rising numbers, the portrait, the
 * weapon display, hints and messages. The tests change the hero or feed clicks, touches and
 * pointer moves, let the world run, and then read positions, bounds and texts from the scene.
 * States gives and takes buffs, Icons reads where their icons stand, and Tally compares the hero
 * before and after a change. Time matters: hints, numbers and messages come and go, so the length
 * of a World.Run is part of what is tested.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class PageTests : HudTest
{
    /// <summary>
    /// The second argument of setBuff and setDeBuff is the count that the state then has; 0 removes
    /// it and its icon.
    /// </summary>
    private static readonly BuffManagerBase States = BuffManagerBase.GetInstance();

    [Fact]
    public void Icons_of_states_stand_in_columns_of_three()
    {
        foreach (var state in (ActorBuffState[])
            [ActorBuffState.eHpUp, ActorBuffState.eAllResistUp, ActorBuffState.eMfUp, ActorBuffState.eCoinUp, ActorBuffState.eHpUp]) States.setBuff(state, 2);
        // Five calls make four icons, as eHpUp was given twice. Icon i stands at x = -20 * (i / 3)
        // and y = 18 * (i % 3), so the fourth, i = 3, begins a second column at (-20, 0).
        Assert.Equal([new(0, 0), new(0, 18), new(0, 36), new Vector2(-20, 0)], Icons(Me.buffGrid));
        States.setBuff(ActorBuffState.eHpUp, 0);
        // The first icon is gone and the others have moved up, so no gap is left.
        Assert.Equal([new(0, 0), new(0, 18), new Vector2(0, 36)], Icons(Me.buffGrid));
        Assert.Equal((0, 2), (States.GetBuffCount(ActorBuffState.eHpUp), States.GetBuffCount(ActorBuffState.eCoinUp)));
    }

    /// <summary>Fifteen states, and more than there ever are; and a message as long as a paragraph.</summary>
    [Theory]
    [InlineData(1366, 768, 6, 9)]
    [InlineData(1024, 768, 6, 9)]
    [InlineData(1366, 768, 10, 12)]
    [InlineData(1024, 768, 10, 12)]
    public void States_and_messages_lie_on_nothing_else(int width, int height, int good, int bad)
    {
        Resize(width, height);
        // States without a sprite name are left out, or the count of icons below would not be good
        // + bad.
        var blessings = Enum.GetValues<ActorBuffState>().Where(static state => !string.IsNullOrEmpty(BuffIcon.GetBuffSpriteNameByType(state)));
        var curses = Enum.GetValues<ActorDebuffState>().Where(static state => !string.IsNullOrEmpty(DebuffIcon.GetDebuffSpriteNameByType(state)));
        foreach (var state in blessings.Take(good)) States.setBuff(state, 2);
        foreach (var state in curses.Take(bad)) States.setDeBuff(state, 2);
        World.Run(0.5f);
        var page = SceneObject.Find("battle_page_new")!;
        var icons = page.All<BuffDebuffIconMono>().Select(static icon => icon.Owner.Need<Sprite>().CanvasBounds).ToList();
        Assert.Equal(good + bad, icons.Count);
        var panel = page.Child(width > 1024 ? "rail" : "narrow_rail")!.Need<Sprite>().CanvasBounds;
        // Shown boxes that can be hit, without those of the icons themselves, which would overlap
        // with themselves.
        var others = page.All<HitBox>().Where(static box => box.Owner.IsShown && box.Get<BuffDebuffIconMono>() is null)
            .Select(static box => box.CanvasBounds).ToList();
        Assert.All(icons, icon =>
        {
            // Cutting an icon with the panel leaves it unchanged only if it lies wholly inside.
            Assert.Equal(icon, icon.Cut(panel));
            Assert.DoesNotContain(others, other => !other.Cut(icon).IsEmpty);
        });
        CommonTooltip.Instance!.ShowToast(string.Join(' ', Enumerable.Repeat("Nobody listens.", 20)), 3, false);
        World.Frame();
        Assert.InRange(CommonTooltip.Instance.toast!.back.CanvasBounds.Right, 0, panel.Left);
    }

    [Fact]
    public void A_debuff_is_given_and_taken_with_its_icon()
    {
        States.setDeBuff(ActorDebuffState.ePoison, 2);
        Assert.True(Me.IsHasDebuffState(ActorDebuffState.ePoison));
        Assert.Single(Icons(Me.debuffGrid));
        States.setDeBuff(ActorDebuffState.ePoison, 0);
        Assert.False(Me.IsHasDebuffState(ActorDebuffState.ePoison));
        Assert.Empty(Icons(Me.debuffGrid));
    }

    [Fact]
    public void A_small_panel_follows_the_hero()
    {
        var panel = Me.Owner.AddNode("hero_info");
        // The labels are found by name and filled when InitAttr runs. There is no value for
        // hero_hat, so it must keep its dash.
        Label[] labels = [.. new[] { "hero_lvl", "hero_hp", "hero_mp", "hero_hat" }.Select(name => panel.AddNode(name).Add(new Label { Text = "-" }))];
        Me.Hp--;
        Me.InitAttr(isReset: false, isInitEquip: false, isInitBase: false);
        Assert.Equal([$"{Me.level}", $"{Me.Hp}", $"{Me.Mp}", "-"], labels.Select(static label => label.Text));
    }

    [Fact]
    public void Numbers_rise_and_are_used_again()
    {
        World.Run(2); // he heals when a floor begins, and that is a number too
        var layer = Me.NumberLayer;
        for (int i = 0; i < 11; i++) Assert.True(InfoShowFactory.Generate(new InfoShowObject(Vector2.Zero, $"{i}", Color.White, IsCritical: i == 0)));
        World.Run(0.5f);
        var shown = layer.All<InfoShow>().Where(static one => one.Owner.IsShown).ToList();
        // All eleven are visible at once, and the one critical number, i == 0, is the one drawn at
        // 1.7 times the size.
        Assert.Equal((11, 1), (shown.Count, shown.Count(static one => one.Owner.Scale == new Vector2(1.7f))));
        World.Run(1);
        Assert.DoesNotContain(layer.All<InfoShow>(), static one => one.Owner.IsShown);
        int made = layer.Children.Count;
        InfoShowFactory.Generate(new InfoShowObject(Vector2.Zero, "12", Color.White, IsCritical: false));
        // The layer has as many children as before, so the new number took over a hidden one
        // instead of adding another.
        Assert.Equal(made, layer.Children.Count);
    }

    /// <summary>His death is seen, and so is whoever takes it back.</summary>
    [Fact]
    public void The_portrait_falls_with_the_hero_and_gets_up_with_him()
    {
        // Kept before the fall, to prove that getting up restores the place and angle exactly and
        // not just the colour.
        var upright = Me.avatarSprite.Owner.Transform;
        Me.LoseAllHp();
        Assert.True(World.RunUntil(static () => GameOverUI.isFalling, 0.1f));
        World.Run(0.5f); // before the last page
        Assert.Null(CommonTooltipPanelBase.currentPanel);
        Assert.Equal((-14, Color.Hex(0x6c6478)), (Me.avatarSprite.Owner.Parent!.Rotation, Me.avatarSprite.Color));
        Me.GetUp(9);
        World.Frame();
        Assert.Equal((upright, Color.White), (Me.avatarSprite.Owner.Transform, Me.avatarSprite.Color));
    }

    [Fact]
    public void The_drawn_weapon_is_shown_for_a_moment()
    {
        // Switching needs something in the backup slot. Its quality decides the expected
        // background and its slot the expected mask.
        Me.backupEquipList[(int)EquipSlot.eMainHand] = new EquipAttribute
        {
            spriteName = "blade", quality = EquipQuality.eUnique, slot = EquipSlot.eMainHand, owner = Me,
        };
        Click(Me.switchWeaponBtn.Owner);
        var drawn = Me.switchDisplay;
        Assert.Equal((true, "bag_grid_orange_bg", "btn_shift_2"), (drawn.Owner.IsShown, drawn.bgSprite.SpriteName, drawn.maskSPrite.SpriteName));
        World.Run(1.5f);
        Assert.False(Me.switchDisplay.Owner.IsShown);
    }

    [Fact]
    public void A_window_made_narrower_cuts_nothing_off_the_page()
    {
        var rail = SceneObject.Find("rail")!.Need<Widget>();
        Screen.Resize(1024, 768);
        World.Frame();
        // Canvas coordinates have their origin in the middle, so the right edge of the page is at
        // half the width.
        Assert.InRange(rail.CanvasBounds.Right, 0, Screen.CanvasWidth / 2);
        Loading.QuitAll();
        World.Frame();
        Assert.Equal(512, Screen.CanvasWidth);
    }

    /// <summary>A finger hides what it touches.</summary>
    [Fact]
    public void What_a_finger_asks_for_is_read_after_it_has_gone()
    {
        var bag = Me.bagBtn.Owner.WorldPosition;
        // The touch lasts long enough to ask for the hint, which must still be there 2 seconds
        // after the finger is gone. The short touch elsewhere then dismisses it.
        Hand.Touch(bag, 0.6f);
        World.Run(2);
        Assert.NotNull(SceneObject.Find("hover_tip"));
        Hand.Touch(new Vector2(-60, 185));
        World.Run(2);
        Assert.Null(SceneObject.Find("hover_tip"));
    }

    [Fact]
    public void What_the_pointer_rests_on_is_explained()
    {
        Input.Feed(InputEvent.Move(Me.bagBtn.Owner.WorldPosition));
        World.Run(0.5f);
        Assert.Contains(Localization.Get("cm_hud_bag"), SceneObject.Find("hover_tip")!.All<Label>().First().Text);
        Input.Feed(InputEvent.Move(Vector2.Zero));
        World.Frame();
        Assert.Null(SceneObject.Find("hover_tip"));
    }

    /// <summary>What is left of it must be read at a glance.</summary>
    [Fact]
    public void A_narrow_page_has_no_number_larger_than_his_life()
    {
        Resize(1024);
        Assert.All((Label[])[Me.attackLabel, Me.armorLabel, Me.coinLabel, Me.keyLabel],
            static one => Assert.InRange(one.CanvasBounds.Height, 0, Me.hpLabel.CanvasBounds.Height));
    }

    [Fact]
    public void A_click_on_the_portrait_opens_his_sheet()
    {
        Click(SceneObject.Find("portrait")!);
        World.Run(0.3f);
        Assert.IsType<CommonTooltipHeroStatus>(CommonTooltipPanelBase.currentPanel);
    }

    /// <summary>Who doesn't wait for the text asks for it.</summary>
    [Theory]
    [InlineData("orb_back", "cm_hud_souls")]
    [InlineData("portrait", "cm_hud_you")]
    [InlineData("skill_2", "at_skill_place_free")]
    public void A_right_click_explains_at_once(string name, string key)
    {
        // The slots are unlocked by level first, so that skill_2 explains itself as a free place.
        Me.level = 10;
        SkillUI.UnLockSlotByHeroLevel();
        Click(SceneObject.Find("battle_page_new")!.All<HitBox>().First(box => box.Owner.Name == name).Owner, Input.RightButton);
        Assert.Contains(Localization.Get(key), SceneObject.Find("hover_tip")!.All<Label>().First().Text);
        Assert.Null(CommonTooltipPanelBase.currentPanel);
    }

    [Fact]
    public void The_sign_of_the_difficulty_says_what_it_is()
    {
        CommonTooltip.Instance!.ShowSetting(true, withButtons: true);
        World.Run(0.3f);
        Click(QVXPanel.GetPanel<CommonTooltipSetting>(CommonTooltip.settingPanel)!.modeSprite.Owner, Input.RightButton);
        Assert.Contains(Localization.Get("cm_difficulty_level_easy"), SceneObject.Find("hover_tip")!.All<Label>().First().Text);
    }

    [Theory, InlineData(GameMode.eNormal, false), InlineData(GameMode.eInfinite, true), InlineData(GameMode.eDownthrow, true)]
    public void Where_no_boss_waits_a_sign_says_so(GameMode mode, bool isEndless)
    {
        GameData.gameMode = mode;
        World.Frame();
        var way = SceneObject.Find("battle_page_new")!.All<FloorProgress>().First();
        Assert.Equal((isEndless, !isEndless), (way.endlessSprite.Owner.IsShown, way.boss.Owner.IsShown));
        // The mode is static and would otherwise stay endless for later tests.
        GameData.gameMode = GameMode.eNormal;
    }

    [Fact]
    public void A_change_is_told_once_whatever_moves_with_it()
    {
        // This message has run for 2 of its 3 seconds when the tally is told. The 3 seconds that
        // follow outlast it, so the toast read at the end has to be the new one.
        CommonTooltip.Instance!.ShowToast("refused", 3, false);
        World.Run(2);
        // Has to be created before the changes, because Tell reports the difference from this
        // moment.
        var before = new Tally();
        EventResultFactory.DoneByType(QuestEventResultType.eCurseOfHp, 11);
        EventResultFactory.DoneByType(QuestEventResultType.eCurseOfAtk, 1);
        before.Tell();
        World.Run(3); // an older message goes sooner, and does not take this one along
        Assert.Equal($"[ff7a68]{Localization.Get("cm_tally_max_life")}\u00a0−11[-]   [ff7a68]{Localization.Get("cm_hud_attack")}\u00a0−1[-]", Toast);
    }

    /// <summary>It never falls below nothing, so that nobody is blamed for what comes back later.</summary>
    [Fact]
    public void Luck_that_he_does_not_have_can_not_be_taken()
    {
        // The curse asks for 35 but finds 10, so 10 is told and luck stops at 0. Were it kept at
        // -25, working out the attributes again could look like a gain or loss in the second
        // tally.
        Me.baseAttr.extAttr.mf = 10;
        Me.InitAttr(isReset: false, isInitEquip: false, isInitBase: false);
        var before = new Tally();
        EventResultFactory.DoneByType(QuestEventResultType.eCurseOfLucky, 35);
        before.Tell();
        World.Frame();
        Assert.Equal($"[ff7a68]{Localization.Get("cm_bag_luck")}\u00a0−10[-]", Toast);
        Assert.Equal(0, Me.MF);
        before = new Tally();
        Me.InitAttr(isReset: false, isInitEquip: true, isInitBase: false); // as whoever puts something on
        // Lets the first message run out, so that an empty toast proves that the second tally had
        // nothing to tell.
        World.Run(5);
        before.Tell();
        World.Frame();
        Assert.Equal("", Toast);
    }

    /// <summary>
    /// Hidden children are skipped, so an icon kept in the row but switched off does not count.
    /// </summary>
    private static IEnumerable<Vector2> Icons(SceneObject row) => row.Children.Where(static one => one.IsActive).Select(static one => one.Position);
}
