/*
 * Weakens one ordinary monster for good and strips its skills and affixes. Bosses, elites, immune
 * monsters, sheep and boss battles are ruled out by CheckIsTrigger, which
 * CheckSkillCanEffectMonster repeats for each candidate.
 */
namespace Gorvath;

/// <summary>Makes a sheep of an ordinary monster. It stays one.</summary>
public sealed class HeroSheepSkill : MultiTargetsSkillBase
{
    public override bool CheckIsTrigger(Actor actor) =>
        actor is MonsterBase { monsterLvlType: not (MonsterLevelType.eBoss or MonsterLevelType.eElite) } monster
        && !monster.IsInSheepStatus() && !monster.IsHasBuffState(ActorBuffState.eAllImmune) && !GameData.isBossBattle;

    public override bool CheckSkillCanEffectMonster(Monster monster) => base.CheckSkillCanEffectMonster(monster) && CheckIsTrigger(monster) && !isUsed;

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        // Later rounds stop here; otherwise both rates would drop by another 0.5 each time.
        if (isUsed || target is not MonsterBase monster) return true;
        isUsed = true;
        // The change is not kept in a field, so nothing here can take it back later.
        monster.AttrMaxEnhance(new BaseAttribute { extAttr = new BaseExtAttribute { atkRate = -0.5f, hpRate = -0.5f } }, true);
        monster.LoseArmorByRate(1);
        monster.AddDebuffState(ActorDebuffState.eSheep, true);
        monster.RemoveAllSkills();
        monster.RemoveAllAffix();
        monster.AvatarName = "monster_sheep";
        SkillFxManager.ShowSheepSmokeFX(monster.Owner.Position);
        AudioManager.GetInstance()?.PlaySheepSound();
        return true;
    }
}
