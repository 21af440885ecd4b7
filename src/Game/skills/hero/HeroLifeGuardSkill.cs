/*
 * Heals and armors the hero by the number of opened cells. Init shows the icon, DoWork counts the
 * cells anew each round, and EndWork removes the icon after the base has ended its part.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Each round he heals and gains armor for every opened cell.</summary>
public sealed class HeroLifeGuardSkill : HeroStatSkill
{
    private const float ArmorRate = 0.03f;
    private const int Heal = 3;

    public HeroLifeGuardSkill() => buffType = BuffType.eBuff;

    public override bool Init()
    {
        if (!base.Init()) return false;
        ShowIcon(ActorBuffState.eLifeGuard, 1);
        return true;
    }

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        overlapCount = GameData.openedGridList.Count;
        // Five opened cells give 0.15 armorRate and 15 life; with none, both are 0.
        Give(new BaseExtAttribute { armorRate = overlapCount * ArmorRate }, ActorBuffState.eLifeGuard);
        target.RestoreHp(Heal * overlapCount);
        Log.Info($"LifeGuard restore hp =>{Heal * overlapCount}");
        return true;
    }

    public override void EndWork()
    {
        base.EndWork();
        ShowIcon(ActorBuffState.eLifeGuard, 0);
    }

    /// <summary>What he opens while it runs counts, too.</summary>
    protected override bool IsOfUse(Hero hero) => GameData.openedGridList.Count > 0 || GridWork.GetAllGridList().Count > 0;
}
