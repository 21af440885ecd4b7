using Gorvath.Engine;

namespace Gorvath;

/// <summary>A prop for one monster that the player chooses.</summary>
public abstract class TargetPropSkill : PropSkillBase
{
    public override bool CheckSkillCanEffectMonster(Monster monster) => IsAlive(monster) && Suits(monster);

    public override bool DoWork()
    {
        if (target.OrNone() is not Monster monster || !IsAlive(monster) || !StillSuits(monster)) return false;
        Work(monster);
        return true;
    }

    protected sealed override bool IsOfUseOn(GridBase one) => one is not Monster monster || Feels(monster);

    /// <summary>It would be another monster afterwards.</summary>
    protected virtual bool Feels(Monster monster) => true;

    /// <summary>Whether it is offered.</summary>
    protected virtual bool Suits(Monster monster) => true;

    /// <summary>Whether it takes the prop once it is paid.</summary>
    protected virtual bool StillSuits(Monster monster) => true;

    protected abstract void Work(Monster monster);

    protected static bool IsAlive(Actor? one) => one.Exists() && one.state != ActorState.eDied;

    /// <summary>No boss, nobody that shrugs everything off, and not in the boss's hall.</summary>
    protected static bool IsMortal(Monster monster) =>
        !GameData.isBossBattle && monster.monsterLvlType != MonsterLevelType.eBoss && !monster.IsHasBuffState(ActorBuffState.eAllImmune);

    /// <summary>Mortal, and no elite.</summary>
    protected static bool IsOrdinary(Monster monster) => IsMortal(monster) && monster.monsterLvlType != MonsterLevelType.eElite;

    /// <summary>In a moment it will be gone: until then nobody strikes it by one click too many.</summary>
    protected static void Doom(Monster monster) => monster.Owner.AddNewcomer(Newcomer.Unforeseen);

    protected static void Kill(Monster monster) => monster.BeForcePhysicalAttacked(monster.Hp, isBeatBack: false, needSound: false);
}
