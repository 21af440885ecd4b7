/*
 * Lists the hero's learned tattoos on a fixed row of buttons and describes the selected one. Begin
 * calls RefreshView, which deals the tattoos out to the buttons and clears Select; the setter of
 * Select moves the mark and writes the texts.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The tattoos that the hero has from his gods, one of them in words. Nothing opens it yet, so it has no template.</summary>
public sealed class CommonTooltipTatoo : CommonTooltipPanelBase
{
    public required CommonTooltipTattooButton[] buttonList;
    public required Label nameLabel, detailLabel;

    private CommonTooltipTattooButton? mSelectButton;

    public CommonTooltipTattooButton? Select
    {
        get => mSelectButton;
        set
        {
            mSelectButton?.selectedSprite.Owner.SetActive(false);
            mSelectButton = value;
            mSelectButton?.selectedSprite.Owner.SetActive(true);
            nameLabel.Text = value?.Attr?.name ?? "";
            // With nothing selected, the hint appears when there is no god or his unlock level is
            // 1 or less, since null > 1 is false; from level 2 the text is blank.
            detailLabel.Text = value?.Attr?.detail ?? (GodAttribute.curGod?.GetUnLockLevel() > 1 ? "" : Localization.Get("at_can_not_use_tattoo"));
        }
    }

    public override void Begin()
    {
        RefreshView();
        base.Begin();
    }

    public void RefreshView()
    {
        var learned = GodAttribute.curGod is null ? [] : Hero.GetCurHero()?.godLearnedSkillList.ConvertAll(static tattoo => tattoo.godBuff) ?? [];
        for (int i = 0; i < buttonList.Length; i++)
        {
            // Gives null past the end: with 2 tattoos and 5 buttons, the last 3 are hidden.
            // Tattoos beyond the last button aren't shown.
            var tattoo = learned.ElementAtOrDefault(i);
            buttonList[i].Attr = tattoo;
            buttonList[i].Owner.SetActive(tattoo != null);
            buttonList[i].iconSprite.SpriteName = tattoo?.iconName ?? "";
        }
        Select = null;
    }
}
