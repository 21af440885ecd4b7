using Gorvath.Engine;

namespace Gorvath;

/// <summary>A gamble for every monster that is found on a floor: nothing, a quick kill, or one that the hero pays for.</summary>
public sealed class LuckyTotemAffix : GridRoundAffixBase
{
    private const float Nothing = 0.34f, QuickKill = 0.67f;

    public override bool AutoWork()
    {
        if (Revealed is not { } monster || isSuspend || GameData.curSceneType != SceneType.eMain) return true;
        float roll = Chance.Rules.Fraction();
        if (CommonUtils.CheckRate(roll, QuickKill, 1)) Backfire(monster);
        else if (CommonUtils.CheckRate(roll, Nothing, QuickKill))
        {
            monster.needDiedFx = false;
            monster.LoseAllHp();
            SkillFxManager.ShowMonsterBeQuikKillFx(monster.Owner.Position);
        }
        return true;
    }

    private void Backfire(Monster monster)
    {
        if (Hero.GetCurHero() is { } hero)
        {
            int damage = (int)(owner.GetFinalDmg(EquipSlot.eMainHand) * affectVal);
            GameData.SetHeroDieByMonster(monster.AvatarName, monster); // else whoever struck last would have done it
            hero.LoseHp(damage);
            hero.PushShowInfo($"{damage}", Actor.Harm);
        }
        monster.ChangeState(ActorState.eDied, true);
        SkillFxManager.ShowNormalMonsterBomb(monster.Owner.Position);
    }
}
