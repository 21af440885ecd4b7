using Gorvath.Engine;

namespace Gorvath;

/// <summary>Half of his life, for half of the life of all who have not shown themselves yet.</summary>
public sealed class HeroFogFieldSkill : HeroSelfSkill
{
    private const float Half = 0.5f, Flight = 1.5f;

    public HeroFogFieldSkill() => worksAtOnce = true;

    protected override void Apply() => target.Run(Spread(target));

    private static IEnumerator<Wait> Spread(Actor hero)
    {
        SkillFxManager.ShowFogFieldSkillSecond();
        hero.LoseHpEx(Half, 1);
        yield return Wait.Seconds(Flight);
        foreach (var monster in GameData.monsterList.Where(static one => one.Exists() && !one.isAppeared))
        {
            monster.baseAttr.hp = Rates.ShareUp(monster.baseAttr.hp, Half);
            SkillFxManager.ShowFogFieldSkillBloodMonster(monster.Owner.Position);
        }
    }
}
