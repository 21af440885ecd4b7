/*
 * Names each dialog of the play and offers a typed operation to open or close it. Setting the
 * static fields stores each builder in Builders under its path; the path then tells Show which
 * dialog is meant. The operations hand their arguments over in a lambda that writes them into the
 * panel's fields. ShowExitGameTip alone fetches its panel and shows it without going through Show.
 */
using Gorvath.Engine;

namespace Gorvath;

// Each operation closes its dialog when the first argument is false, and otherwise fills and shows it.
public sealed partial class CommonTooltip
{
    /// <summary>All dialogs of the play, each once: its path, and how it is made.</summary>
    public static readonly Dictionary<string, Func<SceneObject>> Builders = [];

    /// <summary>
    /// These fields hold paths, not panels. Static fields are set in the order of the text, so
    /// Builders has to stand above them: below, Dialog would find it null and the class could not
    /// be initialized.
    /// </summary>
    public static readonly string
        battleItem = Dialog("tooltips/normal/battle_item_hint", CommonTooltipBattleItem.Build),
        equipDetail = Dialog("tooltips/normal/equipment_detail", CommonTooltipEquipDetail.Build),
        propPanel = Dialog("tooltips/normal/prop_tips", CommonTooltipProp.Build),
        skillPanel = Dialog("tooltips/normal/skill_tips", CommonTooltipSkill.Build),
        tombStoneTip = Dialog("tooltips/normal/tombstone_hint", CommonTooltipTombStone.Build),
        treasureBox = Dialog("tooltips/normal/treasure_box", CommonTooltipTreasureBox.Build),
        selectBox = Dialog("tooltips/normal/god_belive", CommonTooltipGodBox.Build),
        monsterTip = Dialog("tooltips/normal/monster_tip", CommonTooltipMonster.Build),
        pointModify = Dialog("tooltips/normal/point_modify", PointModifyInit.Build),
        xBowDirection = Dialog("tooltips/normal/xbow_direction", CommonTooltipXbowDirection.Build),
        instalMorvane = Dialog("tooltips/normal/morvane_give", CommonTooltipInstalMorvane.Build),
        backpackItemDetail = Dialog("tooltips/normal/backpack_item_detail", CommonTooltipBackItemDetail.Build),
        poemPanel = Dialog("tooltips/normal/poem", CommonTooltipPoem.Build),
        settingPanel = Dialog("tooltips/normal/setting", CommonTooltipSetting.Build),
        heroStatusPanel = Dialog("tooltips/normal/hero_status", CommonTooltipHeroStatus.Build),
        dungeonRewardPanel = Dialog("tooltips/normal/dungeon_reward", CommonTooltipDungeonReward.Build),
        firstWorshipTipPanel = Dialog("tooltips/normal/first_god_worship_panel", CommonTooltipFirstWorshipPanel.Build),
        gameOver = Dialog("tooltips/special/game_over_page", GameOverUI.Build),
        exitGamePanel = Dialog("tooltips/special/exit_game", CommonTooltipExitGamePanel.Build),
        achievementsPanel = Dialog("tooltips/special/achievements", AchievementsPanel.Build),
        leaderboardsPanel = Dialog("tooltips/special/leaderboards", LeaderboardsPanel.Build);

    /// <summary>
    /// isNew is used twice: the panel gets it, and Show gets it as isUnasked. A call that only
    /// closes can leave out all but the first argument.
    /// </summary>
    public void ShowBattleItem(bool show, string name = "", string detail = "", string firstIconName = "", string secondIconName = "", bool isNew = false) =>
        Show<CommonTooltipBattleItem>(show, battleItem, isUnasked: isNew, fill: tip =>
            (tip.mName, tip.mDetail, tip.mFirstSpriteName, tip.mSecondSpriteName, tip.mIsNew) = (name, detail, firstIconName, secondIconName, isNew));

    public void ShowEquipDetail(bool show, EquipAttribute? equipAttr = null, int displayPrice = 0)
    {
        // Opening without an attribute does nothing at all, so a dialog that is already open stays
        // as it was. Closing needs no attribute and passes this check.
        if (show && equipAttr is null) return;
        Show<CommonTooltipEquipDetail>(show, equipDetail, tip => (tip.equipAttr, tip.displayPrice) = (equipAttr, displayPrice));
    }

    public void ShowPropTip(bool show, PropAttribute? attr = null, bool needDrop = false, int index = 0, int useCount = 0)
    {
        // The same rule as for equipment: null stops only the opening.
        if (show && attr is null) return;
        Show<CommonTooltipProp>(show, propPanel, tip => (tip.attr, tip.needDrop, tip.mIndex, tip.propUseCount) = (attr, needDrop, index, useCount));
    }

    /// <summary>
    /// Here isNew goes to the panel alone and doesn't make the dialog an unasked one, unlike with
    /// battle items and monsters.
    /// </summary>
    public void ShowSkillTip(bool show, string skillName = "", string skillDetail = "", string iconName = "", bool isNew = false, int slotIndex = 0) =>
        Show<CommonTooltipSkill>(show, skillPanel, tip =>
            (tip.mSkillName, tip.mDetail, tip.mIconName, tip.mIsNew, tip.mSlotIndex) = (skillName, skillDetail, iconName, isNew, slotIndex));

    /// <summary>
    /// Either piece of equipment may be null and is handed on like that, so the panel has to cope
    /// with one, two or none.
    /// </summary>
    public void ShowTombStoneTip(
        bool show, int hp = 0, int mp = 0, EquipAttribute? equip1 = null, EquipAttribute? equip2 = null, TombStone? tombStone = null) =>
        Show<CommonTooltipTombStone>(show, tombStoneTip, tip =>
            (tip.mHp, tip.mMp, tip.mEquipAttr1, tip.mEquipAttr2, tip.mTombObj) = (hp, mp, equip1, equip2, tombStone));

    public void ShowTreasureBox(bool show, TreasureBoxMainGame? treasureBoxScript = null) =>
        Show<CommonTooltipTreasureBox>(show, treasureBox, tip => tip.mTreasureBoxScript = treasureBoxScript);

    public void ShowGodBox(bool show, string iconName = "", string detail = "", int costMoney = 0, IGodBoxTarget? target = null) =>
        Show<CommonTooltipGodBox>(show, selectBox, tip => (tip.mIconName, tip.mDetail, tip.costCoin, tip.mTarget) = (iconName, detail, costMoney, target));

    public void ShowMonsterTip(bool show, Monster? monster = null, bool isNew = false)
    {
        // Without a monster there is nothing to tell, but closing must still get through.
        if (show && monster is null) return;
        Show<CommonTooltipMonster>(show, monsterTip, tip => (tip.mMonsterAttr, tip.mIsNew) = (monster, isNew), isUnasked: isNew);
    }

    /// <summary>
    /// Counts as unasked at each call, and the panel is given nothing to fill.
    /// </summary>
    public void ShowPointModify(bool show) => Show<PointModifyInit>(show, pointModify, isUnasked: true);

    public void ShowXbowDirection(bool show, BallistaAuxiliary? xBow = null) =>
        Show<CommonTooltipXbowDirection>(show, xBowDirection, tip => tip.xBow = xBow);

    public void ShowInstalMorvane(bool show, string name = "", string detail = "", TempleAuxiliaryBase? target = null) =>
        Show<CommonTooltipInstalMorvane>(show, instalMorvane, tip => (tip.mName, tip.mDetail, tip.mTarget) = (name, detail, target));

    /// <summary>
    /// price belongs to hasPrice, and costNum to costMagic. Both numbers are handed over even when
    /// their flag is false, so the panel must go by the flags.
    /// </summary>
    public void ShowBackpackItemDetail(
        bool show, string iconName = "", string name = "", string detail = "",
        bool hasPrice = false, int price = 0, bool costMagic = false, int costNum = 0) =>
        Show<CommonTooltipBackItemDetail>(show, backpackItemDetail, tip =>
        {
            (tip.mIconName, tip.mName, tip.mDetail) = (iconName, name, detail);
            (tip.mHasPrice, tip.mPrice, tip.mCostMagic, tip.mCost) = (hasPrice, price, costMagic, costNum);
        });

    public void ShowPoem(bool show) => Show<CommonTooltipPoem>(show, poemPanel);

    /// <param name="withButtons">Also offers to restart and to leave the run, unless it is over: then its end is told first.</param>
    public void ShowSetting(bool show, bool withButtons = false) =>
        Show<CommonTooltipSetting>(show, settingPanel, tip => tip.showButtons = withButtons && !GameOverUI.IsRunOver);

    /// <summary>
    /// Takes no state to show: an icon that was clicked leaves itself in
    /// BuffDebuffIconMono.currentClick before it calls this. The hot key closes the sheet by
    /// comparing the open panel's path with heroStatusPanel.
    /// </summary>
    public void ShowHeroStatus(bool show) => Show<CommonTooltipHeroStatus>(show, heroStatusPanel);

    public void ShowDungeonReward(bool show, List<BonusAttribute>? list = null)
    {
        // Written at each call, before the panel is involved: opening records the list outside the
        // dialog, and closing without a list sets it back to null.
        CommonTooltipDungeonReward.owed = list;
        Show<CommonTooltipDungeonReward>(show, dungeonRewardPanel, tip => tip.attributes = list, isUnasked: true);
    }

    public void ShowFirstWorshipTipPanel(bool show) => Show<CommonTooltipFirstWorshipPanel>(show, firstWorshipTipPanel);

    public void ShowAchievements(bool show) => Show<AchievementsPanel>(show, achievementsPanel);

    public void ShowLeaderboards(bool show) => Show<LeaderboardsPanel>(show, leaderboardsPanel);

    /// <summary>The end of a run is the only dialog then, and a run ends once: who has won can't die of an old wound.</summary>
    public void ShowGameOver(bool isShow, bool isGameOver = false)
    {
        // A second end is dropped while the page is showing, so the isGameOver of the first one
        // stands.
        if (isShow && GameOverUI.isShowing) return;
        // On opening, the list is cleared before the page goes through Show, so that the page
        // itself is not among what is cleared. On closing it is the other way round: the page goes
        // first, and then the rest.
        if (isShow) CommonTooltipPanelBase.ClearList();
        Show<GameOverUI>(isShow, gameOver, page => page.isGameOver = isGameOver, isSpecial: true);
        if (!isShow) CommonTooltipPanelBase.ClearList();
    }

    // It doesn't wait in the queue.

    public void ShowExitGameTip(bool show, QuitAppReceiver? target = null)
    {
        // The panel is fetched for closing too, and when there is none the call ends without
        // effect.
        if (QVXPanel.AddPanelTo<CommonTooltipExitGamePanel>(exitGamePanel, leavingPanel) is not { } panel) return;
        if (!show)
        {
            panel.UnShow();
            return;
        }
        // Set before Show, so that the panel knows whom to answer once it is visible. Closing
        // leaves the former target in place.
        panel.target = target;
        panel.Show();
    }
    /// <summary>
    /// Returns the path it was given, so that one initializer both registers the dialog and sets
    /// its field. The builder is only stored here and not run.
    /// </summary>
    private static string Dialog(string path, Func<SceneObject> build)
    {
        // Add throws on a path that is already taken, so two dialogs with one path fail as soon as
        // the class is first used, not when one of them is opened.
        Builders.Add(path, build);
        return path;
    }
}
