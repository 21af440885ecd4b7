/*
 * Carries a click on a monster through one exchange of blows, and does the board's part of its
 * death. OnLeftClick checks the round, stone, skill, prop and reach, then actionSeq picks
 * AttackFirst or AttackLast. Both can lead to AttackWork, which starts the answer as a coroutine,
 * unless the monster is inactive; the coroutine waits for isBeAtkRoundEnd before anything is
 * struck or shot. Round is shared by all monsters: each path of the exchange has to reach
 * Round.Begin or Round.Pass, and Round.Shooters holds the ranged monsters that CheckShooter enters
 * and BanRemoteMonsterAttack takes out.
 */
using System.Diagnostics.CodeAnalysis;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A monster to fight: a click on it is the hero's blow.</summary>
public class Monster : MonsterBase
{
    /// <summary>
    /// Seconds between the two missiles of a monster with eSpecialAttack.
    /// </summary>
    private const float DoubleShotPause = 0.1f;

    /// <summary>
    /// Has to be written out, because the constructor below suppresses the implicit one. Whoever
    /// uses it must set the required widgets in an initializer.
    /// </summary>
    public Monster() { }

    /// <param name="panel">Gives a special monster its widgets.</param>
    [SetsRequiredMembers]
    protected Monster(Monster panel)
    {
        (hpComponent, dmgComponent, armorComponent) = (panel.hpComponent, panel.dmgComponent, panel.armorComponent);
        (avatarComponent, attackTypeComponent, hpSprite, dmgSprite) = (panel.avatarComponent, panel.attackTypeComponent, panel.hpSprite, panel.dmgSprite);
        (bgComponent, armorBgComponent, attackTweenList) = (panel.bgComponent, panel.armorBgComponent, panel.attackTweenList);
        // The size goes along with the widgets, since GetDebuffObjName picks the ice and stone
        // pictures by it. Only references are copied above, so both objects share the same labels,
        // sprites and tween list.
        sizeType = panel.sizeType;
    }

    /// <summary>That kind no longer shoots when a cover opens, for the rest of the run.</summary>
    public static void BanRemoteMonsterAttack(MonsterType type)
    {
        // CheckShooter reads this list, so monsters that start later are kept out too; the line
        // below removes those already entered.
        if (!GameData.banAutoAttacRemotekMonsterList.Contains(type)) GameData.banAutoAttacRemotekMonsterList.Add(type);
        Round.Shooters.RemoveAll(monster => monster.monsterType == type);
    }

    public override void OnLeftClick()
    {
        var hero = Hero.GetCurHero();
        bool isOnlyStone = IsHasDebuffState(ActorDebuffState.ePetrochemical) && !GameData.IsDirectionLayerActiving(); // else a prop is meant for it
        // The pattern also matches a null hero, so past this block he is there and alive.
        if (hero is not { state: not ActorState.eDied } || !isRoundEnd || isOnlyStone || !Round.IsOver)
        {
            AudioManager.GetInstance()?.PlayWrong();
            // While a round still runs the sound is the whole answer; the stone is explained only
            // when the round is over.
            if (Round.IsOver && isOnlyStone) CommonTooltip.Instance?.ShowToast(Localization.Get("at_is_stone"), 3, false);
            return;
        }
        if (hero.isKillerMode)
        {
            // Returns before AwaitBlow and Round.Begin, so this death starts no exchange.
            ChangeState(ActorState.eDied, false);
            GameData.EventWork();
            GameData.AutoWork();
            return;
        }
        if (hero.IsHasBuffState(ActorBuffState.eInvisible)) InvisibleSkill.UnInit(hero);
        // The prop is asked only after the skill bar has let the click pass; a false from either
        // ends the click here.
        if (state == ActorState.eDied || !SkillUI.SetMonster(this) || !PropUI.SetMonster(this)) return;
        AwaitBlows(0);
        // A close monster is in reach from any cell. A ranged one needs its cell in range, or else
        // the hero's CheckRemoteAttack.
        bool isInReach = rangeMode != AttackRange.eRemote || GridWork.IsRemoteMonsterInAtkRange(Row, Col) || hero.CheckRemoteAttack();
        if (!isInReach)
        {
            CommonTooltip.Instance?.ShowToast(Localization.Get("at_please_use_remote_weapon"), 3, false);
            AudioManager.GetInstance()?.PlayWrong();
            return;
        }
        // Comes after the last refusal, because a refused click would have no blow to end.
        AwaitBlow();
        if (actionSeq == ActionSquence.eFirst) AttackFirst(hero);
        else AttackLast(hero);
    }

    public override void OnRightClick()
    {
        // The flag is handed over before it is cleared, so the next right click passes false
        // unless something sets it again.
        CommonTooltip.Instance?.ShowMonsterTip(true, this, isShowInfo);
        isShowInfo = false;
    }

    public override void OnCursorOn()
    {
        bool isAimed = PropUI.GetCurrentSkill() != null || SkillUI.GetCurrentSkill() != null;
        CustomCursor.Instance.Type = isAimed ? CustomCursorType.eMagicAttack : CustomCursorType.eAttack;
    }

    /// <summary>The monster strikes, and the hero in the same moment.</summary>
    public virtual void AttackFirst(Hero hero)
    {
        // The answer is started before the hero's blow, so it is reached even if that blow kills;
        // AttackLast looks at the state in between.
        AttackWork(hero);
        hero.Attack(this, true);
    }

    /// <summary>The hero strikes; who lives answers.</summary>
    public virtual void AttackLast(Hero hero)
    {
        hero.Attack(this, true);
        if (state != ActorState.eDied)
        {
            AttackWork(hero);
            return;
        }
        DoFrame(); // its death work now, and whatever brings it back
        if (isForceDied || state == ActorState.eDied)
        {
            Round.Pass();
            return;
        }
        // It was killed and got up again within DoFrame. The round begins, but AttackWork is
        // skipped, so it gives no answer here.
        Round.Begin(this, true);
        GameData.EventWork();
    }

    /// <summary>The answer, which begins the monsters' round.</summary>
    public virtual void AttackWork(Actor target)
    {
        if (IsHasBehaviorState(ActorBehaviorState.eInActive))
        {
            // No attack animation runs for an inactive monster, so the blow that the click awaited
            // is ended by hand.
            EndBlow();
            Round.Begin(null, false);
            GameData.EventWork();
        }
        else if (rangeMode == AttackRange.eRemote)
        {
            // A ranged monster begins the round at once; a close one does so in CloseAttackCheck,
            // after its wait.
            Round.Begin(this, false);
            Run(RemoteAttackCheck(target));
        }
        else Run(CloseAttackCheck(target));
    }

    /// <summary>A ranged monster shoots at the hero once the blow that struck it is over.</summary>
    public IEnumerator<Wait> RemoteAttackCheck(Actor hero)
    {
        while (!isBeAtkRoundEnd) yield return Wait.Frame;
        // A monster that cannot hurt goes through Attack directly and sends no missile.
        if (IsHasBehaviorState(ActorBehaviorState.eCanNotHurt))
        {
            Attack(hero, true);
            GameData.EventWork();
            yield break;
        }
        // The lunge gets false and so does not end the blow itself.
        BeginBlow(isShot: true);
        Run(PlayAtkAnim(false));
        // With this affix a first missile flies 0.1 seconds ahead of the second. The hero awaits
        // one blow for both, and the last missile is the one marked true.
        if (IsHasAffix(MonsterAffixType.eSpecialAttack))
        {
            SkillFxManager.RemoteMonsterAttackFx(this, hero, false);
            yield return Wait.Seconds(DoubleShotPause);
        }
        hero.AwaitBlow(); // only now: who dies before that never shoots
        SkillFxManager.RemoteMonsterAttackFx(this, hero, true);
        GameData.EventWork();
    }

    /// <summary>Becomes a monster of another kind, whole and with the powers of that.</summary>
    public void Become(MonsterAttrClone row)
    {
        // The old kind's powers must go before the new row is written, or they would mix with
        // those that TakePowers brings.
        if (isInit)
        {
            RemoveAllSkills();
            RemoveAllAffix();
            RemoveBehaviorState(ActorBehaviorState.eUnblock);
        }
        row.SetToMonster(this);
        ForceInitEx();
        if (!isInit) return; // its powers come with it when it is found
        ShowPanel();
        InitCurArmor();
        TakePowers();
        if (!isAppeared) return;
        CheckShooter();
        HoldCovers();
    }

    /// <summary>Whether its tooltip shows its background.</summary>
    public virtual bool NeedMonsterTipBg() =>
        monsterType is not (MonsterType.eSubMonster1 or MonsterType.eSubMonster2 or MonsterType.eSubMonster3 or MonsterType.eSubMonster4);

    public override void DoDiedWork()
    {
        if (GameData.gameMode == GameMode.eDownthrow || SpecialSceneManager.curSpecialScene is { type: SpecialSceneType.eDisappearing })
            DisappearinglScene.RemoveFromDisappearedList(matrixPos);
        base.DoDiedWork();
        // The base work has already taken it off visiableMonsterList and hidden its object, so the
        // grids are updated without it.
        LeaveCell();
        bool isTooLate = GameOverUI.isFalling || GameData.nextLevel > 0; // he is dead already, or on his way back to an altar
        if (monsterLvlType == MonsterLevelType.eBoss && !isBossSubMonster && !isTooLate)
        {
            AudioManager.GetInstance()?.PlayArenaWin();
            GorvathScene.InitSound(GameData.GetCurrentLevel() - 1);
            GameData.bossDied = true;
        }
        // Its object is hidden now, so the attack cursor is put back by hand.
        if (Pointer.Hovered == Owner) OnCursorOff();
        FireEvents();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        CheckShooter();
    }

    private void CheckShooter()
    {
        if (rangeMode != AttackRange.eRemote || GameData.banAutoAttacRemotekMonsterList.Contains(monsterType)) return;
        // OnStarted and Become both come here, so a monster may already be entered.
        if (!Round.Shooters.Contains(this)) Round.Shooters.Add(this);
    }

    private IEnumerator<Wait> CloseAttackCheck(Actor hero)
    {
        while (!isBeAtkRoundEnd) yield return Wait.Frame;
        Round.Begin(this, false);
        Attack(hero, true);
        GameData.EventWork();
    }

    /// <summary>
    /// A close monster frees the covers it held. A ranged one within range opens the cells around
    /// it, or just frees its covers if it was transferred; out of range its cell is noted in
    /// remoteMonsterGridList.
    /// </summary>
    private void LeaveCell()
    {
        if (rangeMode == AttackRange.eClose)
        {
            FreeCovers();
            GridWork.UpdateRemoteMonsterGrids();
            GridWork.UpdateClearTrapGrids();
        }
        else if (GridWork.IsRemoteMonsterInAtkRange(Row, Col))
        {
            if (isTransfered) FreeCovers();
            else OpenAround();
        }
        else GridWork.remoteMonsterGridList.Add(matrixPos);
    }

    private void FireEvents()
    {
        if (monsterType == MonsterType.eOgre) EventManager.CheckWhile(QuestEventCondType.eKillOgre, QuestEventType.eOgreChieftain);
        EventManager.CheckWhile(QuestEventCondType.eKillMonster, QuestEventType.eInBloodBath, QuestEventType.eEscapeFromCage);
        var (data, total) = (DataStatistics.data, DataStatistics.total);
        int elites = data.killEliteMonsterCounts + total.killEliteMonsterCounts;
        // This run and the totals are added up, and CountKill has already run for this death. With
        // 12 elites, 3 bosses and 85 normal monsters kills is 100, which 50 divides, so the event
        // is checked.
        int kills = elites + data.killBossMonsterCounts + total.killBossMonsterCounts + data.killNormalMonsterCounts + total.killNormalMonsterCounts;
        if (kills % 50 == 0) EventManager.CheckEventTriggerByType(QuestEventType.eSoulSanctuary);
        if (kills >= 200) SteamWork.UnlockAchievement(AchType.eACH27);
        if (elites >= 15) SteamWork.UnlockAchievement(AchType.eACH28);
    }
}
