/*
 * Applies an item to the actor who wears it and takes it back. PutOn checks the requirements,
 * activates an affix object for each row that the factories know, and adds the stats to the
 * owner's enhanceAttr and equipEnhanceAttr; GetOff removes those affixes and subtracts the stats.
 * The owner must be set first, as without one both methods change only the item's flags.
 */
namespace Gorvath;

// Putting it on and off.
public sealed partial class EquipAttribute
{
    [BackReferenceAttr] public Actor? owner;

    /// <summary>All that wearing it changed the first time: its own stats and those of its affixes.</summary>
    private BaseAttribute? equipAttr;

    [BackReferenceAttr] private List<AffixSkillBase> affixSkillList = [];

    public BaseAttribute? AllAttr => equipAttr;

    /// <summary>A copy is an item of its own, and nobody wears it.</summary>
    public override object DeepClone()
    {
        var copy = (EquipAttribute)base.DeepClone();
        // A list of its own, so GetOff on the copy can't remove affixes that the worn item made.
        copy.affixSkillList = [];
        return copy;
    }

    /// <param name="isForce">Without asking for requirements.</param>
    public void PutOn(bool isRefresh, bool isForce)
    {
        if (isPutOn && !isForce) return;
        // A refused item has isPutOn false, so a later GetOff returns at once.
        isPutOn = isValid = isForce || Hero.GetCurHero() is not { } hero || IsfitRequire(hero);
        if (!isValid || owner is null) return;
        owner.CheckIsTwoOffensiveEquips();
        // Only the first wearing measures. The snapshot precedes the affixes, so all that they,
        // TellOthers and AddVal put into enhanceAttr ends up in equipAttr; GetOff subtracts that
        // same record from equipEnhanceAttr.
        var before = equipAttr is null ? owner.enhanceAttr.DeepClone<BaseAttribute>() : null;
        foreach (var row in prefixList) Add(EquipPrefixFactory.GenerateByType(row.type), EquipPrefixAttribute.GenerateTo(row));
        foreach (var row in suffixList) Add(EquipSuffixFactory.GenerateByType(row.type), EquipSuffixAttribute.GenerateTo(row));
        TellOthers();
        owner.enhanceAttr.AddVal(this);
        if (before != null)
        {
            equipAttr = owner.enhanceAttr.DeepClone<BaseAttribute>();
            equipAttr.SubVal(before);
        }
        owner.equipEnhanceAttr.AddVal(equipAttr);
        if (isRefresh) owner.InitAttr(isReset: false, isInitEquip: true, isInitBase: false);
    }

    /// <param name="isForce">It stays in its slot without effect, since its wearer can't use it any more.</param>
    public void GetOff(bool isRefresh, bool isForce)
    {
        if (!isPutOn) return;
        isPutOn = false;
        if (isForce) isValid = false;
        else isEquiped = false;
        if (owner is null) return;
        owner.CheckIsTwoOffensiveEquips();
        foreach (var affix in affixSkillList.ToArray()) affix.RemoveTarget();
        affixSkillList.Clear();
        TellOthers();
        owner.enhanceAttr.SubVal(this);
        owner.equipEnhanceAttr.SubVal(equipAttr);
        if (isRefresh) owner.InitAttr(isReset: false, isInitEquip: true, isInitBase: false);
    }

    public bool IsfitRequire(Hero hero)
    {
        // Two separate refusals, as && binds before ||: the help-hand slot is not enabled, or the
        // level is too low.
        if (curEquipedSlot == EquipSlot.eHelpHand && !hero.isHelpSlotEnabled || hero.level < requiredLevel) return false;
        if (requiredStrength <= 0 && requiredIntelligence <= 0 && requiredDex <= 0) return true;
        var total = hero.GetTotalAttrVal(AttrOperateAction.eGetAll);
        return total.strength >= requiredStrength && total.intelligence >= requiredIntelligence && total.dex >= requiredDex;
    }

    private void Add(AffixSkillBase? affix, AffixBaseAttribute row)
    {
        if (affix is null) return;
        affix.Activate(row, owner!);
        affixSkillList.Add(affix);
    }

    private void TellOthers()
    {
        // An index and a fresh Count let an entry change the list while it works, where foreach
        // would throw.
        for (int i = 0; i < owner!.equipReplaceAffixList.Count; i++) owner.equipReplaceAffixList[i].AutoWork();
    }
}
