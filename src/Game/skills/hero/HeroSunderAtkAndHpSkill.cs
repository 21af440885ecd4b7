/*
 * Picks out ordinary monsters that are not immune, outside boss battles, and shows the cut on the
 * target.
 */
namespace Gorvath;

/// <summary>The butcher's cut: half of an ordinary monster is gone.</summary>
public sealed class HeroSunderAtkAndHpSkill : MultiTargetsSkillBase
{
    public override bool CheckIsTrigger(Actor actor) =>
        actor is MonsterBase { monsterLvlType: not (MonsterLevelType.eBoss or MonsterLevelType.eElite) }
        && !actor.IsHasBuffState(ActorBuffState.eAllImmune) && !GameData.isBossBattle;

    public override bool CheckSkillCanEffectMonster(Monster monster) => base.CheckSkillCanEffectMonster(monster) && CheckIsTrigger(monster);

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        // DoWork can run again in later rounds; isUsed limits the effect to the first successful
        // one.
        if (!isUsed) SkillFxManager.ShowButcherCutdownFx(target);
        isUsed = true;
        return true;
    }
}
