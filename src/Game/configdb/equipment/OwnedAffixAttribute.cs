/*
 * Links owned items to affixes, one row for each pair with the rolled value. Read joins the rows
 * to the affix table, Add writes them and Delete removes those of one item; the subclass says
 * through AffixId which column holds the affix.
 */
namespace Gorvath;

/// <summary>An affix that an item of the player carries, with its rolled value.</summary>
public abstract class OwnedAffixAttribute<T, TAffix> : DbObjectBase<T>
    where T : OwnedAffixAttribute<T, TAffix>, new() where TAffix : AffixAttributeBase<TAffix>, new()
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("user_equip_id")] public int userEquipId;
    [DBFieldAttr("effect_val")] public float effectVal;

    protected abstract int AffixId { get; set; }

    /// <summary>Affixes whose row is gone are left out.</summary>
    protected static List<TAffix> Read(int userEquipId, bool doExtraWork)
    {
        var list = new List<TAffix>();
        foreach (var row in GetWhere("user_equip_id", userEquipId) ?? [])
        {
            if (AffixAttributeBase<TAffix>.GetDataById(row.AffixId) is not { } affix) continue;
            if (doExtraWork) affix.ValidateContent();
            // A roll of 7 on an affix ranging from 5 to 10 comes back as 7 to 7.
            affix.minVal = affix.maxVal = row.effectVal;
            list.Add(affix);
        }
        return list;
    }

    protected static void Add(int userEquipId, List<TAffix> affixes)
    {
        // Stores maxVal alone, so the roll must already be in it: an unrolled 5 to 10 would be
        // stored as 10.
        foreach (var affix in affixes) new T { userEquipId = userEquipId, AffixId = affix.id, effectVal = affix.maxVal }.InsertDataToDb();
    }

    protected static void Delete(int userEquipId) => DeleteFromDbEx([new CoupleItem("user_equip_id", $"{userEquipId}")]);
}
