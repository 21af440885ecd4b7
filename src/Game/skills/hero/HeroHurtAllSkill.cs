/*
 * Takes half of the hero's final damage as life from each living monster in sight, then from
 * himself.
 */
namespace Gorvath;

/// <summary>Half a blow for everybody in sight, himself included.</summary>
public sealed class HeroHurtAllSkill : HeroSelfSkill
{
    private const float Share = 0.5f;

    protected override bool TakesMore => true;

    /// <summary>Else he would hurt only himself.</summary>
    protected override bool IsOfUse(Hero hero) => GameData.IsAnybodyMortal;

    protected override void Apply()
    {
        AudioManager.GetInstance()?.PlayMotoSkillSound();
        // Worked out once, so monsters and hero lose by the same amount.
        int loss = Rates.ShareUp(FinalDmg, Share);
        foreach (var monster in GameData.GetAvailableMonsterList().Where(static one => one.state != ActorState.eDied))
        {
            SkillFxManager.ShowNecromancerManiaSkill(monster.Owner.Position);
            monster.LoseHp(loss);
        }
        // Comes before the loss, which may kill him, so that the mark is already set.
        GameData.SetHeroDieBySelf();
        target.LoseHp(loss);
    }
}
