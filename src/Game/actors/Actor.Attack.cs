using Gorvath.Engine;

namespace Gorvath;

// One actor strikes another: the attack, its blows, and what becomes of each.
public abstract partial class Actor
{
    private const float AfterBlow = 0.2f, MostBlock = 0.75f;

    /// <summary>The last one that struck it, and the last one it struck; forgotten when the round ends.</summary>
    public Actor? attackActor, beAttackActor;

    /// <summary>Damage of its last attack, and damage that the last attack did to it.</summary>
    public int realDmg, realTakeDmg;

    /// <summary>The last blow reached it.</summary>
    public bool isBeHited;

    /// <summary>Its own last blow reached the other one; affixes ask when the round may have forgotten <see cref="isBeHited"/>.</summary>
    public bool hasHit;

    /// <summary>The share of its life that it had left by its own last blow, before that or the end of the round brought any back.</summary>
    public float hpRateByBlow;
    public BeAttackStatusType beAttackState;
    public ActorBuffState blockType;

    /// <summary>The next blow is one of magic, and the last.</summary>
    public bool isEnchanting;

    /// <summary>Damage of the present blow heals.</summary>
    public bool isDmg2Hp;

    /// <summary>One click may open a cover that is held shut.</summary>
    public bool isCrushBlockGrid;

    /// <summary>Blows whose affixes still wait, with whom they struck.</summary>
    private readonly List<(TimedTask Wait, Actor Target)> blows = [];

    private AttackMode attackModeR;
    private MagicType magicTypeR;

    /// <summary>False without a target.</summary>
    public virtual bool Attack(Actor? target, bool withAttackAni)
    {
        if (!target.Exists()) return false;
        realDmg = 0;
        Log.Info($"{actorName} attack {target.actorName}");
        if (state != ActorState.eAlive) return true;
        IteratorAffixList(combatBeforeAtkAffixList, target);
        CalculateHit();
        if (withAttackAni)
        {
            BeginBlow(isShot: false);
            Run(PlayAtkAnim(true));
        }
        beAttackActor = target;
        target.BeginHit();
        if (!IsHasBehaviorState(ActorBehaviorState.eCanNotHurt)) target.BeAttacked(this);
        target.EndHit(); // also when the blow came to nothing
        hasHit = target.isBeHited && !IsHasBehaviorState(ActorBehaviorState.eCanNotHurt);
        hpRateByBlow = HpRate;
        if (!withAttackAni)
        {
            EndBlow();
            CheckRoundEnd();
        }
        blows.RemoveAll(static blow => !blow.Wait.IsRunning);
        blows.Add((Run(DelayToCallCombatAtk(target)), target));
        return true;
    }

    /// <summary>What follows a blow follows at once: the weapon that struck is about to leave the hand.</summary>
    public void FinishBlows()
    {
        var open = blows.FindAll(static blow => blow.Wait.IsRunning);
        blows.Clear();
        foreach (var (wait, target) in open)
        {
            wait.Stop();
            FollowBlow(target);
        }
    }

    /// <summary>The blows of one attack: one for each weapon in hand.</summary>
    public virtual bool BeAttacked(Actor? enemy)
    {
        if (!enemy.Exists()) return false;
        attackActor = enemy;
        realTakeDmg = 0;
        isBeHited = false;
        IteratorAffixList(combatBeforeBeAtkAffixList, enemy);
        CalculateDodge();
        bool isUnarmed = false;
        var main = enemy.GetValidEquip(EquipSlot.eMainHand);
        var help = enemy.GetValidEquip(EquipSlot.eHelpHand);
        bool isOneHanded = main is { weaponByHand: WeaponByHand.eOneHanded } || main != null && IsHasBuffState(ActorBuffState.eTh2OhCall);
        if (isOneHanded && help is { type: EquipType.eOffensive } || main is null && help is { weaponByHand: WeaponByHand.eOneHanded })
        {
            Log.Info(main is null ? "OneHand helphand attack" : "OneHand mainhand and helphand attack");
            BeAttackedWork(enemy, EquipSlot.eMainHand, false);
            BeAttackedWork(enemy, EquipSlot.eHelpHand, true);
        }
        else if (isOneHanded || main is { weaponByHand: WeaponByHand.eTwoHanded })
        {
            Log.Info(isOneHanded ? "Onehand mainhand attack" : "Twohand attack");
            BeAttackedWork(enemy, EquipSlot.eMainHand, true);
        }
        else
        {
            Log.Info("None Weapon attack");
            isUnarmed = true;
            BeAttackedWork(enemy, EquipSlot.eUnknow, true);
        }
        IteratorAffixList(combatBeAtkAffixList, enemy);
        return isUnarmed;
    }

    /// <summary>One blow; false when it was dodged.</summary>
    /// <param name="isBeatBack">The last of the attack: it can't be answered by revenge.</param>
    public virtual bool BeAttackedWork(Actor enemy, EquipSlot attackHand, bool isBeatBack)
    {
        CountBlow(); // also who died while he struck is done
        if (enemy.state == ActorState.eDied) return true;
        isDmg2Hp = false;
        CheckDmg2Hp();
        enemy.SetAttackMode(attackHand);
        bool hasPassed = Strike(enemy, attackHand, isBeatBack);
        isDmg2Hp = false;
        return hasPassed;
    }

    /// <summary>Magic uses an enchantment up.</summary>
    public bool NormalWork(Actor enemy, EquipSlot attackHand, bool isBeatBack, bool needSound)
    {
        if (!enemy.isEnchanting)
        {
            return enemy.attackMode == AttackMode.eMagicAttack
                ? BeMagicalAttacked(enemy, 0, MagicType.eUnknow, attackHand, isBeatBack, needSound)
                : BePhysicalAttacked(enemy, 0, attackHand, isBeatBack, needSound);
        }
        bool hasPassed = BeMagicalAttacked(enemy, 0, MagicType.eUnknow, attackHand, isBeatBack, needSound);
        enemy.isEnchanting = false;
        enemy.AttackModePop();
        return hasPassed;
    }

    /// <summary>One level deep.</summary>
    public void AttackModePush(AttackMode mode, MagicType type)
    {
        (attackModeR, magicTypeR) = (attackMode, magicType);
        (attackMode, magicType) = (mode, type);
    }

    public void AttackModePop() => (attackMode, magicType) = (attackModeR, magicTypeR);

    public void ClearAttackActor() => attackActor = null;

    public void ClearBeAttackActor()
    {
        if (beAttackActor.Exists()) beAttackActor.isBeHited = false;
        beAttackActor = null;
    }

    // What the hero and the monsters add.
    public virtual void CalculateHit() { }
    public virtual void CalculateDodge() { }
    public virtual void CalculateBlk() { }
    public virtual void CheckDmg2Hp() { }
    public virtual void SetAttackMode(EquipSlot slotType) { }
    public virtual void CheckRoundEnd() { }
    public virtual void DoCanNotBeHurtedWork(bool isBeatBack, Actor? enemy) { }

    /// <summary>Its end tells the round that the blow has been seen.</summary>
    public virtual IEnumerator<Wait> PlayAtkAnim(bool checkRoundend)
    {
        if (checkRoundend) EndBlow();
        yield break;
    }

    public virtual bool HitSamples(float rate) => CommonUtils.CheckRate(rate);

    /// <summary>Tells what became of a blow.</summary>
    public virtual void AttackStatus(BeAttackStatusType status, Actor actor, Actor? enemy, int dmg, float mgRate, bool needSound, MagicType magic)
    {
        Log.Info($"{actorName}{Tell(status)}");
        if (status is BeAttackStatusType.ePhysicalHit or BeAttackStatusType.eMagicalHit)
            infoQueue.Enqueue(new InfoShowObject(GetInfoShowPos(), $"{dmg}", Harm, enemy?.finalAttr.isCritical ?? false));
    }

    private static string Tell(BeAttackStatusType status) => status switch
    {
        BeAttackStatusType.ePhysicalHit => " Be Physic Attacked",
        BeAttackStatusType.eMagicalHit => " Be Magic Attacked",
        BeAttackStatusType.eArmor => "Armor Against",
        BeAttackStatusType.eDodge => " Dodged",
        BeAttackStatusType.eBlock => " Blocked",
        _ => " Immuned",
    };

    protected bool CheckIsHit(float enemyHitRate)
    {
        CalculateHit();
        return HitSamples(enemyHitRate - DodgeRate);
    }

    protected bool CheckIsBlock()
    {
        CalculateBlk();
        return CommonUtils.CheckRate(MathF.Min(finalAttr.extAttr.blkRate, MostBlock));
    }

    private bool Strike(Actor enemy, EquipSlot attackHand, bool isBeatBack)
    {
        bool isMagic = enemy.attackMode == AttackMode.eMagicAttack || enemy.isEnchanting;
        if (IsHasBuffState(isMagic ? ActorBuffState.eMagicalImmune : ActorBuffState.ePhysicalImmune)) return Parry(enemy, BeAttackStatusType.eImmune);
        blockType = ActorBuffState.eUnknow;
        if (IsHasBuffState(ActorBuffState.eBlockAll))
        {
            blockType = ActorBuffState.eBlockAll;
            return Parry(enemy, BeAttackStatusType.eBlock);
        }
        if (IsHasBuffState(ActorBuffState.eBlockOnce))
        {
            RemoveBuffState(ActorBuffState.eBlockOnce);
            blockType = ActorBuffState.eBlockOnce;
            return Parry(enemy, BeAttackStatusType.eBlock);
        }
        if (IsHasBehaviorState(ActorBehaviorState.eInActive))
        {
            isBeHited = true;
            return NormalWork(enemy, attackHand, isBeatBack: false, needSound: true);
        }
        if (!IsReached(enemy, attackHand))
        {
            RemoveBuffState(ActorBuffState.eDodgeCall);
            beAttackState = BeAttackStatusType.eDodge;
            AttackStatus(BeAttackStatusType.eDodge, this, enemy, 0, 0, true, MagicType.eUnknow);
            EndHit();
            return false;
        }
        enemy.SpendCall(ActorBuffState.eHitCall);
        if (!IsHasDebuffState(ActorDebuffState.eIgnoreMiss) && CheckIsBlock()) return Parry(enemy, BeAttackStatusType.eBlock);
        isBeHited = true;
        return enemy.IsHasBuffState(ActorBuffState.eUndead)
            ? BeMagicalAttacked(enemy, 0, MagicType.eFire, attackHand, isBeatBack, true)
            : NormalWork(enemy, attackHand, isBeatBack, true);
    }

    private bool IsReached(Actor enemy, EquipSlot attackHand)
    {
        if (enemy.IsHasBuffState(ActorBuffState.eHitCall) || IsHasDebuffState(ActorDebuffState.eIgnoreMiss)) return true;
        return !IsHasBuffState(ActorBuffState.eDodgeCall) && CheckIsHit(attackHand == EquipSlot.eHelpHand ? enemy.HelpHandHitRate : enemy.HitRate);
    }

    private bool Parry(Actor enemy, BeAttackStatusType status)
    {
        EndHit();
        beAttackState = status;
        AttackStatus(status, this, enemy, 0, 0, true, MagicType.eUnknow);
        return true;
    }

    /// <summary>A guaranteed hit or critical blow is used up.</summary>
    private void SpendCall(ActorBuffState call)
    {
        RemoveBuffState(call);
        if (this is Hero) BuffManagerBase.GetInstance().setBuff(call, 0);
    }

    private IEnumerator<Wait> DelayToCallCombatAtk(Actor target)
    {
        yield return Wait.Seconds(AfterBlow);
        FollowBlow(target);
    }

    private void FollowBlow(Actor target)
    {
        hpRateByBlow = MathF.Min(hpRateByBlow, HpRate); // the other one may have struck in the same moment
        IteratorAffixList(combatAtkAffixList, target);
    }
}
