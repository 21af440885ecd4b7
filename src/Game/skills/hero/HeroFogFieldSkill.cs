/*
 * Takes half of the hero's life at once and, 1.5 seconds later, halves the life of the living
 * monsters that have not appeared.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Half of his life, for half of the life of all who have not shown themselves yet.</summary>
public sealed class HeroFogFieldSkill : HeroSelfSkill
{
    private const float Half = 0.5f, Flight = 1.5f;

    public HeroFogFieldSkill() => worksAtOnce = true;

    /// <summary>
    /// Evaluated anew at each use, so a monster that appears during the flight is spared.
    /// </summary>
    private static IEnumerable<MonsterBase> Hidden =>
        GameData.monsterList.Where(static one => one.Exists() && one is { isAppeared: false, state: not ActorState.eDied });

    protected override bool TakesMore => true;

    protected override bool IsOfUse(Hero hero) => Hidden.Any();

    protected override void Apply() => Me.Undertake(Spread(Me));

    private static IEnumerator<Wait> Spread(Actor hero)
    {
        SkillFxManager.ShowFogFieldSkillSecond();
        hero.LoseHpEx(Half, 1);
        yield return Wait.Seconds(Flight);
        foreach (var monster in Hidden)
        {
            // Written straight into the base attributes, so no blow or LoseHp call is involved.
            monster.baseAttr.hp = Rates.ShareUp(monster.baseAttr.hp, Half);
            SkillFxManager.ShowFogFieldSkillBloodMonster(monster.Owner.Position);
        }
    }
}
