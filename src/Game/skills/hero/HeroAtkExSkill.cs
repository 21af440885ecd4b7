/*
 * Gives 4 extra damage at the start, then grows with the kills made since the last round. DoWork
 * compares KillCount with preKillCount, and a round with kills raises curLvl and renews the
 * duration until MaxLvl is reached.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Every kill makes him stronger, and lets it last.</summary>
public sealed class HeroAtkExSkill : HeroStatSkill
{
    private const int First = 4, ForEach = 2, MaxLvl = 8;

    private int curLvl, preKillCount;
    private SceneObject? fxObj;

    public HeroAtkExSkill() => worksAtOnce = true;

    private static int KillCount =>
        GameData.curSceneType == SceneType.eMain ? GameData.curLvlKilledMonsterCount : SubSceneManager.curSceneKilledMonsterCount;

    public override bool DoWork()
    {
        int kills = KillCount - preKillCount;
        // Brings preKillCount level with KillCount. If the scene's other counter is lower, kills
        // is negative and counts as no growth.
        preKillCount += kills;
        bool hasGrown = isUsed && kills > 0 && curLvl < MaxLvl;
        if (hasGrown)
        {
            curLvl++;
            currentRound = attr.round + 1; // this round is not counted
        }
        if (!base.DoWork()) return false;
        // The level rises once per round, the damage by kills: three kills give one level and 6
        // damage.
        if (hasGrown && curLvl < MaxLvl) AddDmg(0, ForEach * kills);
        return true;
    }

    public override void EndWork()
    {
        base.EndWork();
        (curLvl, preKillCount) = (0, 0);
        fxObj.OrNone()?.Destroy();
    }

    protected override void Apply()
    {
        // Kills from before the cast must not count.
        preKillCount = KillCount;
        AddDmg(0, First);
        fxObj.OrNone()?.Destroy();
        fxObj = SkillFxManager.ShowAtkExSkillFx();
    }
}
