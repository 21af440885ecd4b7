/*
 * Finds the living monsters with a key and has them marked, or shows a toast if there are none.
 */
namespace Gorvath;

/// <summary>Shows who carries keys.</summary>
public sealed class KeyMarkSkill : PropSkillBase
{
    public KeyMarkSkill() => isTargetAll = true;

    private static List<Monster> Carriers =>
        [.. GameData.monsterList.OfType<Monster>().Where(static one => one.isHasKey && one.state == ActorState.eAlive)];

    public override bool DoWork()
    {
        // Taken once, so that the marks and the toast go by the same list.
        var carriers = Carriers;
        HelpBehavior.ShowKeys(carriers);
        if (carriers.Count == 0) CommonTooltip.Instance?.ShowToast(Localization.Get("at_no_key_carried"), 3, false);
        return true;
    }

    /// <summary>
    /// One unmarked carrier is enough. Without battleLayer3 the comparison gives null, which is not
    /// true, so each carrier counts as unmarked.
    /// </summary>
    protected override bool IsOfUse(Hero hero) =>
        Carriers.Exists(one => hero.battleLayer3?.All<MonsterKeyFx>().Any(mark => mark.owner == one) != true);
}
