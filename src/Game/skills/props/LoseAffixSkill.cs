namespace Gorvath;

/// <summary>Takes all powers from a monster.</summary>
public sealed class LoseAffixSkill : TargetPropSkill
{
    public static void Strip(Monster monster)
    {
        monster.RemoveAllSkills();
        monster.RemoveAllAffix();
        monster.AddDebuffState(ActorDebuffState.eAllAffixLose, true);
    }

    /// <summary>On whoever can do nothing special it would be wasted.</summary>
    protected override bool Suits(Monster monster) => IsOrdinary(monster) && monster.affixList.Count + monster.skillList.Count > 0;

    protected override bool StillSuits(Monster monster) => !monster.IsInAllAffixLoseStatus();

    protected override void Work(Monster monster)
    {
        SkillFxManager.ShowBlackFireSword(monster.Owner.Position);
        Strip(monster);
    }
}
