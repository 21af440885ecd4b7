/*
 * Turns one chosen monster to stone and then takes its skills and affixes; the first step is
 * shared with the prop for all monsters, which leaves those two alone.
 */
namespace Gorvath;

/// <summary>Turns a monster to stone.</summary>
public sealed class PetrochemicalSkill : TargetPropSkill
{
    public PetrochemicalSkill() => isTargetActive = false;

    public static void Petrify(Monster monster)
    {
        monster.AddDebuffState(ActorDebuffState.ePetrochemical, true);
        GridWork.FreeCovers(monster.matrixPos);
        RandomTask.SendMonsterPetrochemical(monster);
        monster.SetDomainEffect(false);
    }

    protected override bool Suits(Monster monster) => !GameData.isBossBattle && !monster.isHasKey && !monster.IsHasBuffState(ActorBuffState.eAllImmune);

    /// <summary>
    /// Asked after souls and a use are already spent; a refusal here gives nothing back and keeps
    /// EndWork from running.
    /// </summary>
    protected override bool StillSuits(Monster monster) =>
        monster.monsterLvlType != MonsterLevelType.eBoss && !monster.IsHasBuffState(ActorBuffState.eAllImmune);

    protected override void Work(Monster monster)
    {
        Petrify(monster);
        monster.RemoveAllSkills();
        monster.RemoveAllAffix();
    }
}
