namespace Gorvath;

/// <summary>Freezes a monster: a stun that looks cold.</summary>
public class HeroFrostSkill : MultiTargetsSkillBase
{
    public HeroFrostSkill() => (buffType, isClearByLevel) = (BuffType.eDebuff, true);

    /// <summary>In the throne's hall only its crystals freeze.</summary>
    public override bool CheckIsTrigger(Actor actor) =>
        actor is MonsterBase { monsterLvlType: not (MonsterLevelType.eBoss or MonsterLevelType.eElite) } monster
        && !monster.IsHasBuffState(ActorBuffState.eAllImmune)
        && (!GameData.isBossBattle || monster.monsterType == MonsterType.eSubMonster5);

    public override bool CheckSkillCanEffectMonster(Monster monster) => CheckIsTrigger(monster);

    public override bool Init()
    {
        if (!base.Init()) return false;
        if (target is Monster)
        {
            target.AddDebuffState(ActorDebuffState.eStun, false);
            target.SetDeBufferEffect(true, ActorDebuffState.eFrost);
        }
        isUsed = true;
        return true;
    }

    public override void EndWork()
    {
        if (target is not Monster) return;
        target.RemoveDebuffState(ActorDebuffState.eStun);
        target.SetDeBufferEffect(false, ActorDebuffState.eFrost);
    }
}
