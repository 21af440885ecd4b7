namespace Gorvath;

/// <summary>Freezes a monster: a stun that looks cold.</summary>
public class HeroFrostSkill() : HeroHoldSkill(ActorDebuffState.eFrost)
{
    /// <summary>In the throne's hall only its crystals freeze.</summary>
    public override bool CheckIsTrigger(Actor actor) =>
        actor is MonsterBase { monsterLvlType: not (MonsterLevelType.eBoss or MonsterLevelType.eElite) } monster
        && !monster.IsHasBuffState(ActorBuffState.eAllImmune)
        && (!GameData.isBossBattle || monster.monsterType == MonsterType.eSubMonster5);

    public override bool CheckSkillCanEffectMonster(Monster monster) => CheckIsTrigger(monster);
}
