using Gorvath.Engine;

namespace Gorvath;

// What dialogue events give him and take from him.
public sealed partial class Hero
{
    /// <summary>One item of a random quality.</summary>
    public void RandomPickUpEquip(int num)
    {
        float roll = Chance.Rules.Fraction();
        RandomPickUpEquip(roll < 0.15f ? EquipQuality.eRare : roll < 0.45f ? EquipQuality.eMagic : EquipQuality.eNormal, 1);
    }

    public void RandomPickUpEquip(EquipQuality quality, int num)
    {
        for (; num > 0; num--)
        {
            if (TreasureManager.GetRandomEquipListByQuality(quality, 1).FirstOrDefault() is not { } item || item.slot == EquipSlot.eUnknow) continue;
            if (PutOnEquipIfNotEquiped(item)) continue;
            ReceiveEquip(item);
        }
    }

    /// <summary>A gift goes into the bag. For a full one it comes too late, and he learns of it.</summary>
    public void ReceiveEquip(EquipAttribute item)
    {
        if (GetEmptyItemCount() > 0)
        {
            Store(item);
            return;
        }
        string full = Localization.Get("at_give_you_equip_but_you_bag_full");
        CommonTooltip.Instance?.ShowHintTip(true, Localization.Get("cm_tip"), full, Localization.Get("cm_confirm"));
    }

    /// <summary>Takes items out of the bag; what he wears is safe.</summary>
    /// <param name="quality"><c>eUnknow</c> is any.</param>
    public void RandomLoseEquipments(EquipQuality quality, int num)
    {
        bool IsMeant(EquipAttribute? item) => item != null && (quality == EquipQuality.eUnknow || item.quality == quality);
        var slots = Enumerable.Range(0, itemList.Count).Where(slot => IsMeant(itemList[slot])).ToList();
        for (; num > 0 && slots.Count > 0; num--)
        {
            int slot = Chance.Rules.Pick(slots);
            slots.Remove(slot);
            LoseItem(slot);
        }
    }

    public void LoseAllEquip()
    {
        for (int slot = 0; slot < itemList.Count; slot++) LoseItem(slot);
    }

    public static void RandomLearnSkill(int num, bool isFroce)
    {
        var skills = HeroSkillTemplete.GetLearnableSkillList();
        skills.RemoveAll(static skill => SkillUI.IsSkillLearned(skill.skillType));
        for (; num > 0 && skills.Count > 0; num--)
        {
            var skill = Chance.Rules.Pick(skills);
            skills.Remove(skill);
            SkillUI.LearnSkill(skill, isFroce);
        }
    }

    private void LoseItem(int slot)
    {
        if (itemList[slot] is not { } item) return;
        itemList[slot] = null;
        EquipDatabase.DeleteEquip(this, item);
        onHeroAttributeChange?.Invoke(); // an open bag shows it
    }
}
