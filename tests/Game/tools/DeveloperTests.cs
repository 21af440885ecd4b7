/*
 * Checks what a build type opens to developers: shortcut keys, a watermark with a translator's own
 * texts, a box of sample prefixes and a saved note of a hero's things. The tests on a floor share
 * EnterFloor, which goes from the main scene through the shop to floor 1 and only then sets the
 * build type, so the keys are judged by the type that holds when they are pressed.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

using Key = global::Gorvath.Engine.Key;

/// <summary>Shortcuts and notes for developers.</summary>
public sealed class DeveloperTests : WholeGameTest
{
    [Theory]
    [InlineData(BuildType.eRelease, false)]
    [InlineData(BuildType.ePlayer, false)]
    [InlineData(BuildType.eTesting, true)]
    public void Only_developers_have_the_keys(BuildType build, bool isOn)
    {
        EnterFloor(build);
        int gold = GameData.userProperty!.goldCoins;
        Press(Key.F3);
        Assert.Equal(isOn ? gold + 1000 : gold, GameData.userProperty.goldCoins);
        Press(Key.F1);
        Assert.Equal(isOn, Sees("Verify Affix"));
        Press(Key.F2);
        Assert.Equal(isOn, Sees("Close"));
        // Clicked away where it is shown; with the keys off it was not there, so the next check
        // holds for both.
        if (isOn) Click("Close");
        Assert.False(Sees("Close"));
        int stones = Stones();
        Press(Key.A); // beside the keys of the skills
        Assert.Equal(isOn, Stones() < stones);
        Press(Key.Left);
        Assert.Equal(isOn, CommonTooltip.Instance!.loading.isShowingLoading);
    }

    [Fact]
    public void Each_key_does_its_work()
    {
        EnterFloor(BuildType.eDevelopment);
        var hero = Hero.GetCurHero()!;
        // Noted before the first key, since the checks on them are differences to this start.
        int stones = Stones(), level = hero.level, props = PropPool.propNum;
        Press(Key.F4);
        Assert.Equal(stones + 9, Stones()); // three grades of three kinds
        Press(Key.F9);
        Assert.Equal(props + 1, PropPool.propNum);
        Press(Key.F12);
        Assert.Equal(level + 1, hero.level);
        Press(Key.F10);
        Press(Key.F11);
        Assert.True(hero.isKillerMode && hero.isGodMode);
        Press(Key.F11);
        Press(Key.F5);
        Assert.Equal(GodType.eGodOfRock, GodAttribute.curGod?.type);
        Press(Key.F6);
        Assert.Equal(GodType.eGodOfRevenge, GodAttribute.curGod?.type);
        (Key, BackpackType)[] shops =
        [
            (Key.LeftControl, BackpackType.eSkillShop), (Key.RightAlt, BackpackType.eTatoo),
            (Key.LeftAlt, BackpackType.ePropShop), (Key.LeftShift, BackpackType.eEquipShop),
        ];
        foreach (var (held, shop) in shops)
        {
            // The held key decides which shop F8 opens. It is let go before the next round, or two
            // would be held at once.
            Input.Feed(InputEvent.KeyDown(held));
            Press(Key.F8);
            Input.Feed(InputEvent.KeyUp(held));
            World.Run(0.5f);
            Assert.Equal((true, shop), (BackpackInit.isOpen, BackpackInit.Instance.type));
            BackpackInit.CloseIfOpen();
        }
        // From full life, so the death within 2 seconds comes from F7 and not from an earlier
        // wound.
        hero.ForceRestoreAllHp();
        Press(Key.F7);
        Assert.True(World.RunUntil(() => hero.state == ActorState.eDied, 2));
    }

    [Fact]
    public void A_build_for_developers_is_marked_and_takes_a_translators_texts()
    {
        string work = Path.Combine(AppContext.BaseDirectory, "LocalizationWork");
        Directory.CreateDirectory(work);
        // Set before Begin, so that the game already starts as a build for developers.
        AppContext.SetData("Gorvath.BuildType", "eDevelopment");
        try
        {
            string texts = Resources.ReadText("Language/UI_Localization/Localization_en")!;
            // The new line stands after the shipped texts and must win over a cm_start among them.
            File.WriteAllText(Path.Combine(work, "Localization_en.txt"), texts + "\ncm_start = Off you go\n");
            Begin(GameData.GetMainLevelName());
            World.Run(1.5f);
            Assert.True(Sees("Off you go"));
            Assert.True(Sees(DevelopmentInfo.GetInstance()!.WaterMark));
            Assert.Equal("Soldier", HeroDatabase.GetHeroById((int)HeroType.eSoldier)!.actorName); // rows keep the shipped ones
        }
        finally
        {
            // The setting belongs to the whole process, so tests that run later would otherwise
            // start as developer builds, too.
            AppContext.SetData("Gorvath.BuildType", null);
            Directory.Delete(work, recursive: true);
        }
    }

    [Fact]
    public void A_box_shows_what_each_prefix_looks_like()
    {
        EnterFloor(BuildType.eDevelopment);
        Press(Key.F1);
        Click("Generate Prefix Package");
        Press(Key.F1);
        World.Run(0.5f);
        var box = GameData.GetLayerByName(BoardLayer.Effects)!.All<TreasureBoxMainGame>().Single();
        var prefixes = EquipDatabase.GetEquipPrefixTable()!;
        // One item for each prefix, in the order of the table. Single also fails if an item has
        // more or fewer than one prefix.
        Assert.Equal(prefixes.Select(static row => row.id), box.attr.equipList.Select(static item => item.prefixList.Single().id));
        Click(box.Owner.WorldPosition);
        World.Run(1);
        Click("cm_leave_it"); // however many there are, it can be reached
        Assert.Equal((prefixes.Count, false), (box.attr.equipList.Count, Sees("cm_leave_it")));
    }

    private static void EnterFloor(BuildType build)
    {
        Begin(GameData.GetMainLevelName());
        GameScenes.Load(GameData.GetGorvathShopLevelName());
        World.Run(0.2f);
        GorvathScene.GotoLevel(1);
        Assert.True(Reaches(GameData.GetGorvathLevelName()));
        MorvaneConfig.GetInstance().buildType = build;
    }

    private static int Stones() => GameData.starList!.Sum(static kind => kind.starNums);

    [Fact]
    public void A_hero_can_be_noted_down_with_his_things()
    {
        // Forgets the note held in memory, so Load has to fetch it anew.
        DebugInfo.xmlData = null;
        var first = DebugInfo.Load();
        Assert.Equal((1, 45), (first.level, first.exp));
        DebugInfo.UpdateEquip([new EquipAttribute { name = "a sword", maxATK = 7 }, null]);
        DebugInfo.UpdateEquip([]); // keeps them
        // The pattern wants exactly two entries, the sword and an empty place, so the null must be
        // kept as well. Anything else gives the default, no name and 0, which fails.
        Assert.Equal(("a sword", 7), DebugInfo.Load().equipList is [{ } sword, null] ? (sword.name, sword.maxATK) : default);
    }
}
