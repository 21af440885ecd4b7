/*
 * Gives each living pack member Amount of extra damage for every other active member. Whenever one
 * begins or ends, all members recount, and each applies only the difference from what it already
 * has.
 */
namespace Gorvath;

/// <summary>A pack: each monster with this affix hits harder by every other one that has it.</summary>
public sealed class AtkAuraExAffix : CarriedAffixBase
{
    /// <summary>
    /// The extra damage the owner has from this affix now.
    /// </summary>
    private int given;

    private static IEnumerable<AtkAuraExAffix> Pack => GameData.eventList.OfType<AtkAuraExAffix>().Where(static one => one.isUsed && one.IsMember);

    private bool IsMember => owner.state != ActorState.eDied && !owner.IsHasBehaviorState(ActorBehaviorState.eAtkCanNotBeUp);

    protected override void Begin()
    {
        HelpBehavior.SetMonsterDomainEffect(owner as MonsterBase, true);
        foreach (var member in Pack.ToArray()) member.DoPass();
    }

    protected override void End()
    {
        HelpBehavior.SetMonsterDomainEffect(owner as MonsterBase, false);
        SetEffect(0);
        foreach (var member in Pack.ToArray()) member.DoPass();
    }

    /// <summary>
    /// Itself is not counted: three members with Amount 2 get (3 - 1) * 2 = 4 each.
    /// </summary>
    protected override void DoPass() => SetEffect(IsMember ? (Pack.Count() - 1) * Amount : 0);

    private void SetEffect(int extraDmg)
    {
        if (extraDmg == given) return;
        // Going from 4 to 2 adds -2, so repeated passes do not pile up.
        owner.AttrMaxEnhance(new BaseAttribute { extAttr = { dmgExtra = extraDmg - given } }, true);
        given = extraDmg;
        if (given > 0) owner.AddBuffState(ActorBuffState.eAtkUp);
        else owner.RemoveBuffState(ActorBuffState.eAtkUp);
    }
}
