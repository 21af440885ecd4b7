namespace Gorvath.Benchmark;

/// <summary>What an item is worth to this hero when he wears it.</summary>
internal static class Worth
{
    /// <summary>A weapon is its blow, clothes are their armor; a power counts by what it adds to the price.</summary>
    public static float Of(EquipAttribute item)
    {
        var me = Sight.Me;
        float powers = (item.prefixList.Sum(static row => row.price) + item.suffixList.Sum(static row => row.price)) * 0.5f;
        float stats = 2 * (item.strength + item.dex + item.intelligence + item.stamina) + item.magic + 0.3f * item.hp
            + 20 * (item.extAttr.blkRate + item.extAttr.dodgeRate + item.extAttr.resistRate);
        if (item.type != EquipType.eOffensive) return item.maxDEF + stats + powers;
        float blow = (item.minATK + item.maxATK) / 2f + item.GetAttrBonus(me.Strength, me.Dex, me.Intelligence);
        return 3 * blow * (0.9f + item.extAttr.hitRate) + stats + powers;
    }

    /// <summary>What it would take the place of, or null; a weapon for two hands takes that of both.</summary>
    public static float OfWorn(EquipAttribute item)
    {
        float Worn(EquipSlot slot) => Sight.Me.GetEquipBySlot(slot) is { } worn ? Of(worn) : 0;
        return item.slot switch
        {
            EquipSlot.eDualWield => Worn(EquipSlot.eMainHand),
            EquipSlot.eMainHand when item.isDoubleWeapon => Worn(EquipSlot.eMainHand) + 0.7f * Worn(EquipSlot.eHelpHand),
            var slot => Worn(slot),
        };
    }

    public static bool IsBetter(EquipAttribute item) => item.IsfitRequire(Sight.Me) && Of(item) > OfWorn(item) * 1.05f + 0.5f;
}
