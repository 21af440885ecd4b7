/*
 * Begin picks the monsters and raises their mgRate by affectVal, and End lowers the same ones by
 * the same amount. The list in between is what keeps the two in balance.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The monsters that stand around when the carrier comes take less damage while it lives; the boss gets nothing.</summary>
public sealed class MgAuraOfNormalAffix : CarriedAffixBase
{
    private List<Monster> covered = [];

    /// <summary>
    /// A forgotten monster leaves the list, so End takes nothing from it.
    /// </summary>
    public override void Forget(MonsterBase monster) => covered.RemoveAll(one => one == monster);

    protected override void Begin()
    {
        HelpBehavior.SetMonsterDomainEffect(owner as MonsterBase, true);
        // A snapshot: monsters that come later are not in it, so they neither gain nor lose.
        covered = GameData.GetAvailableMonsterList()
            .FindAll(one => one != owner && one is { monsterLvlType: not MonsterLevelType.eBoss, state: not ActorState.eDied });
        SetEffect(affectVal);
    }

    protected override void End()
    {
        HelpBehavior.SetMonsterDomainEffect(owner as MonsterBase, false);
        SetEffect(-affectVal);
    }

    private void SetEffect(float rate)
    {
        foreach (var monster in covered.Where(static one => one.Exists())) monster.AttrMaxEnhance(new BaseAttribute { extAttr = { mgRate = rate } }, true);
    }
}
