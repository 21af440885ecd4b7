using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// What it leaves behind.
public abstract partial class MonsterBase
{
    private const float BossVialRate = 0.3f;

    /// <summary>First the blow is seen, then the death, then what is left.</summary>
    private const float SecondsToLeave = 0.25f;

    /// <summary>By force, and at once, unless a blow was quicker. False when it gets up again: then nothing can lie where it stands.</summary>
    public bool Kill()
    {
        if (state == ActorState.eDied) return true; // nobody dies twice
        ChangeState(ActorState.eDied, true);
        DoFrame();
        return state == ActorState.eDied;
    }

    /// <summary>The end: rewards, counts, the round; then the object is hidden until the floor ends.</summary>
    public virtual void DoDiedWork()
    {
        AudioManager.GetInstance()?.PlayPhysicalAttackMonsterDie();
        if (needDiedFx) SkillFxManager.MonsterBeDieFx(this);
        bool hasKey = DropKey();
        bool mayDrop = !isForceDied && !GameData.isBossBattle && !hasKey && GameData.curSceneType != SceneType.eTutorial;
        if (mayDrop && !MorvaneManager.SearchMV(this)) DropTreasureBox();
        if (GameData.curSceneType == SceneType.eMain) GameData.curLvlKilledMonsterCount++;
        else SubSceneManager.curSceneKilledMonsterCount++;
        if (monsterLvlType != MonsterLevelType.eSubMonster)
        {
            ElementsFactory.GenerateSkull(this);
            GameData.SetSkull(matrixPos, true);
            if (isHasSoul && !isForceDied) GiveSoul(this, Owner, GetSoulCount());
        }
        var hero = Hero.GetCurHero();
        // Who has fallen with it may get up again, and has earned it. In the last hall that waits for the boss, and nobody is carried out meanwhile.
        if (!GameData.isBossBattle && !ArenaScene.IsInsured) hero?.CheckDied();
        if (hero is { state: not ActorState.eDied } && !isForceDied) Reward(hero);
        GameData.visiableMonsterList.Remove(this);
        Round.Shooters.Remove(this);
        GameData.killedMonsterCount++;
        HeroLifeRestoreSkill.killCount++;
        HeroLifeRestoreByRateSkill.killCount++;
        CountKill();
        RandomTask.SendMonsterBeDied(this);
        Rest();
        UnLoadBuffers();
        CheckRoundEnd();
        if (GameData.visiableMonsterList.Count == 0) Hero.isRoundCompleted = true;
        GameData.eventList.OfType<AllGridBlockAffix>().LastOrDefault(affix => affix.owner == this)?.ForceUninit();
        RemoveAllAffix();
        GameData.EventWork();
        Owner.SetActive(false);
    }

    /// <summary>A heart flies from whoever has to fall first.</summary>
    protected override void OnKeptAlive()
    {
        var keeper = GameData.GetAvailableMonsterList()
            .Find(static one => one.state != ActorState.eDied && one.IsHasAffix(MonsterAffixType.eEliteUndeadAura));
        if (keeper != null) SkillFxManager.HpFly(keeper.Owner.Position, Owner.Position, restore: false);
    }

    public virtual int GetSoulCount() => monsterLvlType is MonsterLevelType.eElite or MonsterLevelType.eBoss ? 2 : 1;

    /// <summary>The more the hero has outgrown it, the less it teaches.</summary>
    public virtual int CalculateExp(int enemyLvl)
    {
        float share = (enemyLvl - level) switch { <= 1 => 1, 2 => 0.81f, 3 => 0.62f, 4 => 0.24f, _ => 0.5f };
        return Rates.ShareUp(giveExp, share) + (GameData.isBanCarryover ? 0 : GameData.extraExp);
    }

    public virtual int GetDropScores() => level * GameData.GetCurrentLevel() * (int)GameData.sceneMode;

    public bool DropKey()
    {
        if (!isHasKey) return false;
        Put("key", Key.GetKeyObjName(Row, Col), matrixPos, Owner.Position).Need<Key>().MatrixPos = matrixPos;
        return true;
    }

    public void DropTreasureBox()
    {
        var box = MakeBox(matrixPos, Owner.Position);
        box.attr.isAdvanceBox = monsterLvlType is MonsterLevelType.eElite or MonsterLevelType.eBoss;
        TreasureManager.SearchTC(this, tcId, box.attr, null);
        if (!Leave(box)) DropBlood();
    }

    /// <summary>A box of coins, for effects that turn somebody into money; with items a golden one.</summary>
    public static TreasureBoxMainGame ForceDropTreasureBox(Vector2 cell, Vector2 position, int coins, params List<EquipAttribute> items)
    {
        var box = MakeBox(cell, position);
        (box.attr.coinNum, box.attr.equipList, box.attr.isAdvanceBox) = (coins, items, items.Count > 0);
        Leave(box);
        return box;
    }

    public void DropBlood()
    {
        if (HeroBloodGiftSkill.isEnable && CommonUtils.CheckRate(HeroBloodGiftSkill.triggerRate + bloodDropRate)) LeaveVial();
    }

    /// <summary>Souls fly to the bottle, or to the monster that steals them.</summary>
    /// <param name="soulLockMonster">Does not steal its own.</param>
    public static void GiveSoul(MonsterBase? soulLockMonster, SceneObject from, int val)
    {
        var thief = GameData.FindMbRestoreLockMonster(soulLockMonster);
        SkillFxManager.SoulFly(from.Position, thief?.Owner.Position ?? GameMacro.HeroSPBarPosition, val, thief is null);
    }

    public static void GiveMana(MonsterBase? manaLockMonster, SceneObject from)
    {
        var thief = GameData.FindMpRestoreLockMonster(manaLockMonster);
        SkillFxManager.ManaFly(from.Position, thief?.Owner.Position ?? SkillFxManager.GetHeroManaFlyPosition(Hero.GetCurHero()), thief is null);
    }

    private void Reward(Hero hero)
    {
        bool isBoss = monsterLvlType is MonsterLevelType.eBoss or MonsterLevelType.eSubMonster;
        if (!isBoss) hero.AddExp(CalculateExp(hero.level));
        if (isHasMagicTag) GiveMana(this, Owner);
        else if (isBoss && CommonUtils.CheckRate(BossVialRate)) LeaveVial();
    }

    private void LeaveVial() => FxParts.Arrive(InteractivePool.GenerateBlood(matrixPos, true), SecondsToLeave);

    private void CountKill()
    {
        var data = DataStatistics.data;
        data.curLvlKilledMonsters++;
        bool isCounted = data.curLvlKilledMonsters <= GameMacro.maxMonstersKillInOneLvl;
        int factor = GameData.curSceneType == SceneType.eSubCommon ? 2 : 1;
        switch (monsterLvlType)
        {
            case MonsterLevelType.eNormal or MonsterLevelType.eSubMonster when isCounted:
                data.killNormalMonsterCounts++;
                data.killNormalMonsterScores += factor * GetDropScores();
                break;
            case MonsterLevelType.eElite:
                if (isCounted)
                {
                    data.killEliteMonsterCounts++;
                    data.killEliteMonsterScores += factor * GetDropScores() * 2;
                }
                UnlockForElite();
                break;
            case MonsterLevelType.eBoss:
                data.killBossMonsterCounts++;
                data.killBossMonsterScores += GetDropScores();
                break;
        }
        if (rangeMode == AttackRange.eRemote) data.killRemoteMonsterCounts++;
    }

    private void UnlockForElite()
    {
        if (EtchAffix.overlapCount >= 40) SteamWork.UnlockAchievement(AchType.eACH32);
        if (WeakenAffix.overlapCount >= 15) SteamWork.UnlockAchievement(AchType.eACH38);
        if (CurseAffix.overlapCount >= 20) SteamWork.UnlockAchievement(AchType.eACH40);
        if (rangeMode == AttackRange.eRemote) SteamWork.UnlockAchievement(AchType.eACH47);
        if (IsHasBuffState(ActorBuffState.eEliteHp2Atk)) SteamWork.UnlockAchievement(AchType.eACH64);
        if (IsHasBuffState(ActorBuffState.eEliteGridLock)) SteamWork.UnlockAchievement(AchType.eACH65);
    }

    private static TreasureBoxMainGame MakeBox(Vector2 cell, Vector2 position)
    {
        string name = TreasureBoxMainGame.GetTreasureObjName((int)cell.X, (int)cell.Y);
        var box = Put("treasure_box_in_main_game", name, cell, position, isActive: false).Need<TreasureBoxMainGame>();
        box.MatrixPos = cell;
        return box;
    }

    /// <summary>False when there was nothing in it: then it is gone.</summary>
    private static bool Leave(TreasureBoxMainGame box)
    {
        if (box.attr is { equipList.Count: 0, coinNum: 0, tokenCoins: 0 })
        {
            GameData.AddUsableGrid(box.matrixPos);
            box.Owner.Destroy();
            return false;
        }
        box.Owner.SetActive(true);
        box.SetOccupancy();
        return true;
    }

    private static SceneObject Put(string template, string name, Vector2 cell, Vector2 position, bool isActive = true)
    {
        GameData.usableGridList.Remove(cell); // whoever was blown up has already left it
        SceneObject.Find(TrapBase.GetTrapObjName((int)cell.X, (int)cell.Y))?.SetActive(false); // he was moved onto a spent trap, and it would lie on top
        var made = Templates.Instantiate(GameData.GetBattlePrefabPath(template), GameData.GetLayerByName(BoardLayer.Things), isActive);
        made.Name = name;
        made.Position = position;
        FxParts.Arrive(made, SecondsToLeave);
        return made;
    }
}
