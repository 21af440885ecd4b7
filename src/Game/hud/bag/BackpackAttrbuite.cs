/*
 * Writes one of the hero's values into one label of the bag's window. BackpackInit.AddValue makes
 * a component for each label and sets its type; RefreshAttrbuite then calls FitByType on them
 * whenever the window is brought in line with the hero. Nothing is cached here: each call asks the
 * hero for his totals again.
 */
using System.Globalization;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>One of the hero's values in the window.</summary>
public sealed class BackpackAttrbuite : Component
{
    public BackpackAttrType type;
    public required Label label;

    public void FitByType(Hero hero)
    {
        var total = hero.GetTotalAttrVal(AttrOperateAction.eGetAll);
        bool hasTwoWeapons = hero.CheckHelpHandIsOffensive();
        // The two attack labels lie in the same place, so just one may be active. Without a second
        // weapon hasTwoWeapons is false: the one-hand label gets false == false and shows, the
        // two-hand label gets false == true and hides.
        if (type is BackpackAttrType.eAttackOneHand or BackpackAttrType.eAttackTwoHand)
            label.Owner.SetActive(hasTwoWeapons == (type == BackpackAttrType.eAttackTwoHand));
        label.Text = type switch
        {
            BackpackAttrType.eStrength => $"{total.strength}",
            BackpackAttrType.eStamia => $"{total.stamina}",
            BackpackAttrType.eDex => $"{total.dex}",
            BackpackAttrType.eIntelligence => $"{total.intelligence}",
            BackpackAttrType.eResist => Percent(total.extAttr.resistRate),
            BackpackAttrType.eAttackOneHand => $"{Attack(hero, EquipSlot.eMainHand)}",
            BackpackAttrType.eAttackTwoHand => $"{Attack(hero, EquipSlot.eMainHand)}/{Attack(hero, EquipSlot.eHelpHand)}",
            BackpackAttrType.eArmor => $"{total.maxDEF}", // of a total both bounds are the same
            BackpackAttrType.eDodge => Percent(total.extAttr.dodgeRate),
            BackpackAttrType.eBlock => Percent(total.extAttr.blkRate),
            BackpackAttrType.eCritical => Percent(total.extAttr.criticalAtkRate),
            BackpackAttrType.eHit => Percent(total.extAttr.hitRate) + (hasTwoWeapons ? " / " + Percent(total.extAttr.helpHandHitRate) : ""),
            BackpackAttrType.eLuck => $"{GameData.GetLuck(total.extAttr.mf)}",
            BackpackAttrType.eLv => $"{hero.level}",
            BackpackAttrType.eNextLv => hero.IsLearning ? $"{hero.maxExp - hero.exp}" : hero.TellExp(),
            BackpackAttrType.eName => hero.actorName,
            _ => label.Text,
        };
    }

    private static int Attack(Hero hero, EquipSlot hand) => hero.CalculateAtk(hand, true, AttrOperateAction.eGetAll);

    /// <summary>
    /// The format multiplies by 100 and rounds, so 0.25 becomes "25%".
    /// </summary>
    private static string Percent(float rate) => rate.ToString("0%", CultureInfo.InvariantCulture);
}
