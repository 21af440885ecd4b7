using Gorvath.Engine;

namespace Gorvath;

/// <summary>Nobody sees the hero until he strikes: no cover is held shut, and no one shoots.</summary>
public sealed class InvisibleSkill : HeroPropSkill
{
    /// <summary>They see him again, and hold the covers around them.</summary>
    public static void UnInit(Actor target)
    {
        target.RemoveBuffState(ActorBuffState.eInvisible);
        foreach (var monster in Around().Where(static one => GridWork.CheckMonsterInGrid(one.Row, one.Col))) GridWork.HoldCovers(monster.matrixPos);
    }

    protected override void Work(Hero hero)
    {
        hero.AddBuffState(ActorBuffState.eInvisible);
        SkillFxManager.ShowInvisiblePropFx();
        foreach (var monster in Around()) GridWork.FreeCovers(monster.matrixPos, isForAll: true);
    }

    private static MonsterBase[] Around() => [.. GameData.visiableMonsterList.Where(static one => one.Exists() && one.state != ActorState.eDied)];
}
