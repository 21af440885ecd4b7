/*
 * Fills the sheet from the current hero at each opening and lets one icon at a time explain
 * itself. Begin deals tattoos, buffs and debuffs out to fixed sets of buttons, then writes pools,
 * stats and hands. A click on a button sets Select, which puts the former choice back and lets the
 * new one write into the shared detailLabel. If a state's icon was clicked elsewhere,
 * BuffDebuffIconMono.currentClick carries it here: Begin chooses the matching button, and End
 * forgets the click.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The sheet of the hero: values, tattoos and states as they are when it opens.</summary>
public sealed partial class CommonTooltipHeroStatus : CommonTooltipPanelBase
{
    /// <summary>
    /// The sections are for positive, negative and zero, so a sign is always shown: 5 gives "+5",
    /// -3 gives "-3", 0 gives "+0". The percent sign multiplies by 100: 0.05 becomes "+5%".
    /// </summary>
    private const string Signed = "+#;-#;+0", SignedRate = "+0%;-0%;+0%";

    /// <summary>
    /// Null while nothing is chosen; detailLabel then holds the general hint.
    /// </summary>
    private HeroStatusPanelSelectButton? mSelect;

    /// <summary>The tattoo or state that is explained.</summary>
    public HeroStatusPanelSelectButton? Select
    {
        get => mSelect;
        set
        {
            if (value == mSelect) return;
            // The old button goes first, because its UnSelect writes the general hint into
            // detailLabel; after Select it would wipe out the new explanation.
            mSelect?.UnSelect();
            mSelect = value;
            mSelect?.Select();
        }
    }

    /// <summary>
    /// Puts the sprite's name together from mode and range: a magic attack that is not close gives
    /// "attackTypeMagicRemote". A mode that is neither magic nor physical gets the sign of the
    /// close physical attack.
    /// </summary>
    public static string GetAttackTypeSprite(AttackMode mode, AttackRange range)
    {
        if (mode is not AttackMode.eMagicAttack and not AttackMode.ePhysicalAttack) return "attackTypePhysicClose";
        return $"attackType{(mode == AttackMode.eMagicAttack ? "Magic" : "Physic")}{(range == AttackRange.eClose ? "Close" : "Remote")}";
    }

    public override void Begin()
    {
        base.Begin();
        if (Hero.GetCurHero() is not { } hero) return;
        // The buttons are used again for other things. With the old choice kept, a click on the
        // same button would be ignored by the setter.
        Select = null;
        // Needed besides the line above, as the setter does nothing when the choice was null
        // already.
        detailLabel.Text = Localization.Get("at_hero_sheet");
        var states = BuffManagerBase.GetInstance();
        // OfType also drops nulls, so a learned skill without such a buff takes up no button.
        var tattoos = hero.godLearnedSkillList.Select(static affix => affix.godBuff).OfType<GodBuffAttribute>();
        Fill(0, tattooButtons, tattoos, static (button, tattoo) => button.Attr = tattoo);
        Fill(1, buffIcons, states.buffCountMap.Keys, static (button, state) => button.Show(state));
        Fill(2, debuffIcons, states.deBuffCountMap.Keys, static (button, state) => button.Show(state));
        ShowPools(hero);
        ShowStats(hero);
        ShowHands(hero);
        // Only after Fill do the buttons hold today's states. Hidden ones still keep what they
        // showed before, hence the look at IsActive; a state that found no button is simply not
        // chosen.
        if (BuffDebuffIconMono.currentClick is not { } clicked) return;
        HeroStatusPanelSelectButton? same = clicked.isDebuff
            ? Array.Find(debuffIcons, button => button.Owner.IsActive && button.state == clicked.debuffType)
            : Array.Find(buffIcons, button => button.Owner.IsActive && button.state == clicked.buffType);
        same?.OnClick();
    }

    public override void End()
    {
        base.End();
        // Otherwise the next opening would choose the same state again.
        BuffDebuffIconMono.currentClick = null;
    }

    public override void OnBgMaskClick() { }

    public void OnCloseBtnClick() => UnShow();

    /// <summary>One button for each thing, as far as they go; the others are hidden.</summary>
    private void Fill<TButton, T>(int column, TButton[] buttons, IEnumerable<T> things, Action<TButton, T> show) where TButton : HeroStatusPanelSelectButton
    {
        // With 3 things, buttons 0 to 2 are shown and the rest hidden; with none, the column's own
        // label for an empty list appears.
        int shown = 0;
        foreach (var thing in things.Take(buttons.Length)) show(buttons[shown++], thing);
        for (int i = 0; i < buttons.Length; i++) buttons[i].Owner.SetActive(i < shown);
        nothingLabels[column].Owner.SetActive(shown == 0);
    }

    private void ShowPools(Hero hero)
    {
        Owner.Child("title")!.Need<Label>().Text = hero.actorName;
        hpLabel.Text = $"{hero.Hp}/{hero.MaxHp}";
        mpLabel.Text = $"{hero.Mp}/{hero.MaxMp}";
        armorLabel.Text = $"{hero.curArmor}/{hero.maxArmor}";
        expLabel.Text = hero.TellExp();
        expBar.Value = hero.GetCurExpRatio();
        godNameLabel.Text = GodAttribute.curGod?.name ?? "–";
    }

    private void ShowStats(Hero hero)
    {
        // What items and states give by themselves is never below 0: only all that he has tells what they take.
        var (own, all) = (hero.GetTotalAttrVal(AttrOperateAction.eGetBase), hero.GetTotalAttrVal(AttrOperateAction.eGetAll));
        // Own value first, then what everything else adds or takes: 10 of his own and 8 in all
        // read "10(-2)".
        foreach (var (label, value, total) in (ReadOnlySpan<(Label, int, int)>)
            [
                (strengthLabel, own.strength, all.strength), (dexLabel, own.dex, all.dex),
                (intelligenceLabel, own.intelligence, all.intelligence), (staminaLabel, own.stamina, all.stamina),
            ])
            label.Text = $"{value}({(total - value).ToString(Signed)})";
        var (rates, full) = (own.extAttr, all.extAttr);
        // The same for shares: 0.1 and 0.15 read "10%(+5%)". Base and difference are rounded each
        // for itself.
        foreach (var (label, rate, total) in (ReadOnlySpan<(Label, float, float)>)
            [
                (criticalLabel, rates.criticalAtkRate, full.criticalAtkRate), (blockLabel, rates.blkRate, full.blkRate),
                (dodgeLabel, rates.dodgeRate, full.dodgeRate), (resistLabel, rates.resistRate, full.resistRate),
            ])
            label.Text = $"{rate:0%}({(total - rate).ToString(SignedRate)})";
    }

    private void ShowHands(Hero hero)
    {
        var rates = hero.GetTotalAttrVal(AttrOperateAction.eGetAll).extAttr;
        ShowHand(hero, EquipSlot.eMainHand, hero.GetValidEquip(EquipSlot.eMainHand), mainHandTypeSprite, mainHandNumberLabel);
        // A help hand that is not offensive counts as empty here, whatever it holds.
        var second = hero.CheckHelpHandIsOffensive() ? hero.GetEquipBySlot(EquipSlot.eHelpHand) : null;
        ShowHand(hero, EquipSlot.eHelpHand, second, helpHandTypeSprite, helpHandNumberLabel);
        // Must follow ShowHand, which has just written a calculated attack into this label.
        if (second is null) helpHandNumberLabel.Text = "0(+0)"; // it strikes nobody
        hitLabel.Text = second is null ? $"{rates.hitRate:0%}" : $"{rates.hitRate:0%}/{rates.helpHandHitRate:0%}";
    }

    /// <summary>
    /// Unlike the stats, the number in brackets is not a difference: CalculateAtk is asked for the
    /// enhancement itself. Without an item the sign falls back to close physical.
    /// </summary>
    private static void ShowHand(Hero hero, EquipSlot hand, EquipAttribute? item, Sprite type, Label number)
    {
        type.SpriteName = item is null ? "attackTypePhysicClose" : GetAttackTypeSprite(item.attackMode, item.attackRange);
        number.Text = $"{hero.CalculateAtk(hand, true, AttrOperateAction.eGetBase)}({hero.CalculateAtk(hand, true, AttrOperateAction.eGetEnhance).ToString(Signed)})";
    }
}
