/*
 * Takes pictures of dialogs and end-of-run pages in English and Chinese and stores them as PNG
 * files. Nothing is asserted, so a case fails when something on the way throws. Each test calls
 * Start for a new dungeon in its language, puts up a page, lets the world run and calls Save.
 * Small goes through Shot, which also clears the panel away before the next picture. Language,
 * tables and statistics are static, which is why Start has to come first.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class Shots : GameTest
{
    /// <summary>
    /// CreateDirectory also succeeds when the folder exists, so a repeated run writes into the same
    /// one.
    /// </summary>
    private static readonly string Folder = Directory.CreateDirectory("/tmp/panels").FullName;

    /// <summary>
    /// The language is set and the tables are nulled before Dungeon.Prepare, so that a case does
    /// not begin with what the case in the other language left in these static fields. Panels that
    /// are up after entering are cleared last, or they would get into the first picture.
    /// </summary>
    private static void Start(LanguageType language)
    {
        FreshStart.Forget();
        Screen.Resize(1366, 768);
        Preferences.SetInt("IsDefalutLanuageChecked", 1);
        MorvaneConfig.DefaultLanguageType = language;
        GameData.monsterBaseMap = GameData.eliteMonsterBaseMap = null;
        GameData.bossMonsterBaseMap = null;
        GameData.monsterAffixMap = null;
        GameData.localizationMap = null;
        Dungeon.Prepare();
        Dungeon.Enter(7, HeroType.eWitch);
        World.Run(2);
        CommonTooltipPanelBase.ClearList();
        World.Run(1);
    }

    /// <summary>
    /// The language decides the size as well: 1366 by 768 for English, as Start sizes the window,
    /// and 2560 by 1440 otherwise. The suffix keeps the two cases from overwriting each other:
    /// over_1_en.png, over_1_zh.png.
    /// </summary>
    private static void Save(string name, LanguageType language)
    {
        bool isEnglish = language == LanguageType.eEn;
        Renderer.Save($"{Folder}/{name}_{(isEnglish ? "en" : "zh")}.png", isEnglish ? 1366 : 2560, isEnglish ? 768 : 1440);
    }

    [Theory, InlineData(LanguageType.eEn), InlineData(LanguageType.eChs)]
    public void GameOver(LanguageType language)
    {
        Start(language);
        var (run, hero) = (DataStatistics.total, Hero.GetCurHero()!);
        (run.killNormalMonsterCounts, run.killNormalMonsterScores, run.killEliteMonsterCounts, run.killEliteMonsterScores, run.trapCounts, run.usedProps) = (43, 812, 3, 150, 4, 7);
        GameData.SetHeroDieByMonster(GameData.monsterList[0].AvatarName, GameData.monsterList[0]);
        hero.ChangeState(ActorState.eDied, false);
        World.Run(0.9f);
        Save("over_1", language);
        World.Run(6);
        Save("over_2", language);
    }

    [Theory, InlineData(LanguageType.eEn), InlineData(LanguageType.eChs)]
    public void Won(LanguageType language)
    {
        Start(language);
        (DataStatistics.total.killBossMonsterCounts, DataStatistics.total.killBossMonsterScores) = (2, 2812);
        GameData.selectedConquer = ConquerType.eLucky;
        GameData.conquerBaseMap = new() { [ConquerType.eLucky] = new() { mvList = [new() { mainType = SceneStarType.eGold, subType = SceneStarSubType.eTypeI }, new() { mainType = SceneStarType.eSilver, subType = SceneStarSubType.eTypeII }, new() { mainType = SceneStarType.eCopper, subType = SceneStarSubType.eTypeIII }] } };
        GameOverUI.conquerFactor = 1.5f;
        CommonTooltip.Instance?.ShowGameOver(true, true);
        World.Run(8);
        Save("won", language);
        CommonTooltip.Instance?.ShowExitGameTip(true);
        World.Run(1);
        Save("won_exit", language);
        CommonTooltip.Instance?.ShowExitGameTip(false);
        GameData.SetHeroDieByGod("Seraphine");
        // The victory page is hidden before the page comes up again for the death by a god, now
        // without the second argument, so that one is not drawn over the other.
        CommonTooltip.Instance?.ShowGameOver(false, true);
        CommonTooltip.Instance?.ShowGameOver(true);
        World.Run(8);
        Save("god", language);
    }

    private static EquipAttribute Item(string name, string sprite, EquipQuality quality, EquipSlot slot = EquipSlot.eNecklace) => new() { name = name, spriteName = sprite, quality = quality, slot = slot, type = EquipType.eOffensive, maxATK = 12, strength = 2, detail = "It hums when nobody listens.", requiredStrength = 40 };

    /// <summary>
    /// Runs show at once, inside the call. Small relies on that: its lambdas capture the variable
    /// monster, which gets another value after the first monster picture.
    /// </summary>
    private static void Shot(string name, LanguageType language, Action show)
    {
        show();
        World.Run(0.6f);
        Save(name, language);
        CommonTooltipPanelBase.ClearList();
        World.Run(0.3f);
    }

    [Theory, InlineData(LanguageType.eEn), InlineData(LanguageType.eChs)]
    public void Small(LanguageType language)
    {
        Start(language);
        var hero = Hero.GetCurHero()!;
        var dialogs = CommonTooltip.Instance!;
        hero.attrPoints = 2;
        Shot("points_1", language, () => dialogs.ShowPointModify(true));
        // Shot has cleared the panel of points_1, so it is opened anew, and a frame passes before
        // its fourth entry is clicked.
        Shot("points_2", language, () => { dialogs.ShowPointModify(true); var panel = QVXPanel.GetPanel<PointModifyInit>(CommonTooltip.pointModify)!; World.Frame(); panel.collection.objects[3].Need<ActorAttrManager>().OnClick(); panel.OnAddClick(); });
        Shot("reward", language, () => { dialogs.ShowDungeonReward(true, [new() { type = BonusType.eCoin, val = 12 }, new() { type = BonusType.eEquipShop }, new() { type = BonusType.eHp, val = 30 }]); QVXPanel.GetPanel<CommonTooltipDungeonReward>(CommonTooltip.dungeonRewardPanel)!.buttons[4].OnClick(); });
        var box = GameData.monsterList[0].Owner.Add(new TreasureBoxMainGame { boxSprite = new Sprite() });
        box.attr.equipList.AddRange([Item("Sword of Second Thoughts", "equip_sword_2", EquipQuality.eNormal), Item("Wand of the Extremely Verbose Archmage", "equip_wand_2", EquipQuality.eMagic), Item("Ring", "equip_wand_1", EquipQuality.eUnique)]);
        (box.attr.coinNum, box.attr.tokenCoins) = (42, 3);
        Shot("box", language, () => dialogs.ShowTreasureBox(true, box));
        Shot("tomb", language, () => dialogs.ShowTombStoneTip(true, 24, 9, Item("Sword", "equip_sword_2", EquipQuality.eRare), Item("x", "equip_wand_1", EquipQuality.eMagic)));
        // The longest and the shortest tooltip list of the floor show the panel at both ends of
        // its range. First throws when the floor has no Monster.
        var monster = GameData.monsterList.OfType<Monster>().OrderByDescending(static one => one.GetToolTipDetail().Count).First();
        Shot("monster", language, () => dialogs.ShowMonsterTip(true, monster, true));
        monster = GameData.monsterList.OfType<Monster>().OrderBy(static one => one.GetToolTipDetail().Count).First();
        Shot("monster_2", language, () => dialogs.ShowMonsterTip(true, monster));
        Shot("setting", language, () => dialogs.ShowSetting(true, true));
        Shot("setting_2", language, () => dialogs.ShowSetting(true));
    }
}
