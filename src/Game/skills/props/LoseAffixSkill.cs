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

    protected override bool Suits(Monster monster) => IsOrdinary(monster);

    protected override bool StillSuits(Monster monster) => !monster.IsInAllAffixLoseStatus();

    protected override void Work(Monster monster)
    {
        SkillFxManager.ShowBlackFireSword(monster.Owner.Position);
        Strip(monster);
    }
}
