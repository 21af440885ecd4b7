/*
 * Gives the boss affectVal through SetEffect when the carrier begins and the same value negated
 * when it ends, and switches the carrier's own domain effect along with it.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A guard of the boss: strengthens it while it stands.</summary>
public abstract class BossAuraAffixBase : CarriedAffixBase
{
    private MonsterBase? boss;

    public override void SetOwner(Actor actor)
    {
        // Looked up before the base call, so that Begin finds the boss even if that call starts
        // the affix.
        boss = GameData.GetBossMonster();
        base.SetOwner(actor);
    }

    protected override void Begin()
    {
        HelpBehavior.SetMonsterDomainEffect(owner as MonsterBase, true);
        if (boss.Exists()) SetEffect(boss, affectVal);
    }

    protected override void End()
    {
        HelpBehavior.SetMonsterDomainEffect(owner as MonsterBase, false);
        if (boss.Exists()) SetEffect(boss, -affectVal);
    }

    protected abstract void SetEffect(MonsterBase monster, float rate);
}
