/*
 * Shows the hero's state on the battle page and in the small panel that other pages may have.
 * ShowStats rewrites the labels, bars and buttons from his current values and ends with
 * ShowDanger, which sets the heartbeat and the warning. UpdateBaseInfo fills only the parts it
 * finds by name.
 */
using Gorvath.Engine;

namespace Gorvath;

// His part of the battle page.
public sealed partial class Hero
{
    /// <summary>
    /// The share of health at or below which he counts as in danger.
    /// </summary>
    private const float Danger = 0.3f;

    /// <summary>
    /// Being required, these must be set by whoever creates the hero, before any method here uses
    /// them.
    /// </summary>
    public required Label nameLabel, classLabel, hpLabel, mpLabel, attackLabel, armorLabel, coinLabel, keyLabel;

    /// <summary>A task or a god tells him something here.</summary>
    public required Label tipsLabel;
    public required ProgressBar hpBar, mpBar;
    public required Sprite avatarSprite, lvlSprite, expBar;

    /// <summary>Shine while nothing is missing.</summary>
    public required SceneObject hpHighlightObj, mpHighlightObj;
    public required SceneObject buffGrid, debuffGrid;
    public required BattlePageSwitchWeaponDisplay switchDisplay;
    public required UIButton switchWeaponBtn, bagBtn, prayBtn;

    /// <summary>Fills the small panel "hero_info" of a page that has one. The battle page shows more.</summary>
    public void UpdateBaseInfo()
    {
        // A page without the panel yields an empty list, so nothing happens there.
        foreach (var part in SceneObject.Find("hero_info")?.Children ?? [])
        {
            if (part.Name == "hero_hp") hpBar.Value = HpRate;
            string? text = part.Name switch { "hero_lvl" => $"{level}", "hero_hp" => $"{Hp}", "hero_mp" => $"{Mp}", _ => null };
            if (text != null && part.Get<Label>() is { } label) label.Text = text;
        }
    }

    private void ShowStats()
    {
        int attack = CalculateAtk(EquipSlot.eMainHand, true, AttrOperateAction.eGetAll);
        // Two numbers appear only when the help hand can strike too, such as 12/9; both are upper
        // bounds.
        attackLabel.Text = CheckHelpHandIsOffensive() ? $"{attack}/{CalculateAtk(EquipSlot.eHelpHand, true, AttrOperateAction.eGetAll)}" : $"{attack}";
        hpLabel.Text = $"{Hp}/{MaxHp}";
        hpBar.Value = HpRate;
        hpHighlightObj.SetActive(hpBar.Value >= 1);
        mpHighlightObj.SetActive(mpBar.Value >= 1);
        mpLabel.Text = $"{Mp}/{MaxMp}";
        // Without the check a hero with no mana at all would divide 0 by 0. The cast keeps the
        // fraction: 3 of 12 gives 0.25, not 0.
        mpBar.Value = MaxMp == 0 ? 0 : (float)Mp / MaxMp;
        armorLabel.Text = $"{curArmor}";
        coinLabel.Text = $"{GameData.userProperty?.goldCoins ?? 0}";
        keyLabel.Text = $"{GameData.userKeys}";
        (nameLabel.Text, classLabel.Text) = (actorName, actorClass);
        lvlSprite.SpriteName = $"lv_bg_back_{level}";
        expBar.FillAmount = GetCurExpRatio();
        switchWeaponBtn.NormalSprite = isUsingBackupEquip ? "shift_btn_2_addtive" : "shift_btn_1_addtive";
        prayBtn.Owner.SetActive(GodAttribute.curGod != null);
        bool isOwing = GodAttribute.curGod is { type: GodType.eGodOfRevenge } && GameData.curSceneType == SceneType.eMain;
        tipsLabel.Owner.SetActive(isOwing && BackpackInit.hasTopBar); // the halls before the descent have their headings there
        ShowDanger();
    }

    private void ShowDanger()
    {
        bool isInDanger = state != ActorState.eDied && HpRate <= Danger && !GameOverUI.IsWon;
        // Death and victory both silence the heartbeat, as either makes isInDanger false. The
        // warning on the page is left as it stands once he is dead.
        if (AudioManager.GetInstance()?.GetHeartBg() is { } heart) heart.originVolume = isInDanger ? 1 : 0;
        if (state != ActorState.eDied) CommonTooltip.Instance?.ShowDangerous(isInDanger);
    }
}
