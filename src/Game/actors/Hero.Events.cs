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
            if (!TakeEquip(item)) Gifts.Keep(item);
        }
    }

    /// <summary>Into the bag. What has no place there waits on the floor.</summary>
    public void ReceiveEquip(EquipAttribute item)
    {
        if (GetEmptyItemCount() > 0) Store(item);
        else Gifts.Keep(item);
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

    /// <summary>The skills that he could still be taught.</summary>
    public static List<HeroSkillAttribute> GetNewSkills() =>
        HeroSkillTemplete.GetLearnableSkillList().FindAll(static skill => !SkillUI.IsSkillLearned(skill.skillType));

    public static void RandomLearnSkill(int num, bool isFroce)
    {
        var skills = GetNewSkills();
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
