/*
 * Clears every other shown slot and pays out their soul costs as one gain, so costs of 3 and 5
 * bring 8 at once.
 */
namespace Gorvath;

/// <summary>All other props become souls.</summary>
public sealed class Prop2SoulSkill : BarPropSkill
{
    protected override bool TakesMore => true;

    protected override bool IsOfUse(Hero hero) => MagicBltUI.CanGainSouls;

    protected override void Work(Hero hero)
    {
        int souls = 0;
        // Its own slot is left to EndWork, which hides it once it is used up.
        foreach (var slot in Shown.Where(slot => slot != btnObj))
        {
            souls += slot.propAttr?.soulCost ?? 0;
            SkillFxManager.ShowProp2SoulSkill(slot.propIndex);
            slot.Owner.SetActive(false);
        }
        if (souls > 0) MagicBltUI.IncreaseVal(souls);
    }
}
