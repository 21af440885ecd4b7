/*
 * Works out what the hero deals and takes in a fight, and when his half of a round is over.
 * SetAttackMode reads the weapon in a hand and sets attackMode, magicType and two buff states, on
 * which CalculateDmg and Attack then depend. An enemy's blow comes in through BeAttackedWork, or
 * through BeMagicalAttacked and BePhysicalAttacked when its kind is known; all three hand it to
 * the decoy while one stands. The flat bonus fields feed both the attack that is shown and the
 * damage that is dealt. The remaining methods trade or restore health, mana and armor.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// His side of a fight.
public sealed partial class Hero
{
    /// <summary>
    /// MostAttack caps only what CalculateAtk returns, the number on display; CalculateDmg does not
    /// apply it.
    /// </summary>
    private const int MostAttack = 999, StunRounds = 3;
    private const float RicochetRate = 0.3f;

    // Flat damage, given and taken, from events and affixes.
    public int dmgAllBuff, dmgPhyBuff, dmgMagBuff;
    /// <summary>
    /// Added to each blow by TakeExtraDmg, so a positive value hurts him and a negative one shields
    /// him.
    /// </summary>
    public int takeDmgAllDebuff, takeDmgPhyDeuff, takeDmgMagDebuff;

    /// <summary>The decoy that takes his blows.</summary>
    private static Puppet? Decoy => GameData.puppetList.FirstOrDefault().OrNone();

    /// <summary>The attack that is shown for a hand: its upper or its lower bound.</summary>
    public int CalculateAtk(EquipSlot attackHand, bool isMax, AttrOperateAction act)
    {
        int bare = Math.Max(baseAttr.damage, 1), weapon = 0;
        // The base is his bare damage with the rate but without flat bonuses; no weapon is looked
        // at.
        if (act == AttrOperateAction.eGetBase) return Math.Max(CalculateAtk(bare, isMax, AttackMode.ePhysicalAttack, true), 1);
        var mode = AttackMode.ePhysicalAttack;
        if (GetValidEquip(attackHand) is { } item)
        {
            weapon = (isMax ? item.GetMaxATK() : item.GetMinATK()) + item.GetAttrBonus();
            mode = item.attackMode;
        }
        // The enhanced part is the weapon's share alone and may be 0, as with an empty hand and no
        // bonuses. The full attack never falls below 1.
        return act == AttrOperateAction.eGetEnhance ? CalculateAtk(weapon, isMax, mode, false) : Math.Max(CalculateAtk(bare + weapon, isMax, mode, false), 1);
    }

    /// <summary>
    /// The rate multiplies first and the flat bonuses come after, so they are not scaled. With dmg
    /// 7, atkRate 0.25 and a bonus of 2, 8.75 becomes 9 + 2 = 11 as the upper bound and 8 + 2 = 10
    /// as the lower.
    /// </summary>
    public int CalculateAtk(int dmg, bool isMax, AttackMode atkMode, bool isBase)
    {
        float scaled = dmg * (1 + maxAttr.extAttr.atkRate);
        int attack = (int)(isMax ? MathF.Ceiling(scaled) : MathF.Floor(scaled));
        if (!isBase) attack += dmgAllBuff + (atkMode == AttackMode.eMagicAttack ? dmgMagBuff : dmgPhyBuff);
        return Math.Min(attack, MostAttack);
    }

    public override void CalculateDmg(EquipSlot attackHand, bool isFullCalculate)
    {
        base.CalculateDmg(attackHand, isFullCalculate);
        // The base call has to come first, because the bonuses go on top of the finalAttr.damage
        // that it leaves. Negative bonuses can't push the result below 1.
        if (isFullCalculate) finalAttr.damage = Math.Max(finalAttr.damage + dmgAllBuff + (attackMode == AttackMode.eMagicAttack ? dmgMagBuff : dmgPhyBuff), 1);
        if (finalAttr.damage > 100) SteamWork.UnlockAchievement(AchType.eACH77);
    }

    public override float GetFixCritical() => criticalFactor;

    /// <summary>
    /// The switch binds tighter than the plus signs, so only the last summand depends on the mode.
    /// A magic blow of 10 with 2 for all and 3 for magic becomes 15; a mode that is neither magic
    /// nor physical gets just the 2.
    /// </summary>
    public override int TakeExtraDmg(AttackMode mode, int dmg) => dmg + takeDmgAllDebuff + mode switch
    {
        AttackMode.eMagicAttack => takeDmgMagDebuff,
        AttackMode.ePhysicalAttack => takeDmgPhyDeuff,
        _ => 0,
    };

    public override bool Attack(Actor? target, bool withAttackAni)
    {
        // The base runs even without a target, and always with the animation, whatever the caller
        // asked for.
        bool hasStruck = base.Attack(target, true);
        if (target is null) return false;
        // Only a target that outlived the blow can be stunned. The ricochet below has no such
        // condition: a bolt flies on from a dead target too.
        if (target.state != ActorState.eDied && CommonUtils.CheckRate(finalAttr.extAttr.stunRate)) HeroStunSkill.Cast(this, target, StunRounds);
        if (IsHasBuffState(ActorBuffState.eEjection) && CommonUtils.CheckRate(RicochetRate)) Ejection(target);
        return hasStruck;
    }

    /// <summary>The bolt of a wand flies on to others, weaker each time.</summary>
    public void Ejection(Actor target)
    {
        var others = GameData.GetAvailableMonsterList();
        others.RemoveAll(one => one == target);
        if (others.Count == 0) return;
        // The chain starts with the target and takes at most two others, each picked once. The
        // first of them gets half the damage and the second a quarter, rounded down but at least
        // 1: 10 gives 5 and 2, 3 gives 1 and 1.
        int damage = GetFinalDmg(EquipSlot.eMainHand);
        var chain = new List<Actor> { target };
        while (chain.Count < 3 && others.Count > 0)
        {
            var next = Chance.Rules.Pick(others);
            others.Remove(next);
            chain.Add(next);
        }
        SkillFxManager.ShowForceStaffFx(chain, [Math.Max(damage / 2, 1), Math.Max(damage / 4, 1)]);
    }

    /// <summary>A decoy takes the blow, if one stands.</summary>
    public override bool BeAttackedWork(Actor enemy, EquipSlot attackHand, bool isBeatBack)
    {
        if (Decoy is not { } decoy)
        {
            bool hasPassed = base.BeAttackedWork(enemy, attackHand, true);
            CheckRoundEnd();
            return hasPassed;
        }
        // With a decoy the base method is skipped, so the bookkeeping of the round is done here by
        // hand.
        isRoundCompleted = true;
        CountBlow();
        if (enemy.state == ActorState.eDied) return true;
        // This must come before attackMode is read, since the enemy's mode depends on the hand
        // with which it strikes.
        enemy.SetAttackMode(attackHand);
        bool isStruck = enemy.attackMode == AttackMode.eMagicAttack
            ? decoy.BeMagicalAttacked(enemy, 0, MagicType.eUnknow, attackHand, isBeatBack: false, needSound: true)
            : decoy.BePhysicalAttacked(enemy, 0, attackHand, isBeatBack: false, needSound: true);
        CheckRoundEnd();
        return isStruck;
    }

    /// <summary>His half of the round is over when the monsters are done and no blow is on its way to him.</summary>
    public override void CheckRoundEnd()
    {
        // Both conditions are needed. BeAttackedWork asks after a blow, so whichever blow is
        // settled last closes the round once the monsters are done.
        if (attackActorCount <= 0 && Round.isMonstersDone) Round.isHeroDone = true;
    }

    public override bool BeMagicalAttacked(Actor? enemy, int dmg, MagicType type, EquipSlot attackHand, bool isBeatBack, bool needSound)
    {
        // The decoy is asked before the killer is noted, so a blow that it takes never counts as
        // the hero's death. The caller's isBeatBack and needSound are ignored on both ways.
        if (Decoy is { } decoy) return decoy.BeMagicalAttacked(enemy, dmg, type, attackHand, isBeatBack: false, needSound: true);
        // Noted before the base deals the damage, so that the name is there if this blow kills
        // him.
        RememberKiller(enemy);
        return base.BeMagicalAttacked(enemy, dmg, type, attackHand, isBeatBack: false, needSound: true);
    }

    public override bool BePhysicalAttacked(Actor? enemy, int dmg, EquipSlot attackHand, bool isBeatBack, bool needSound)
    {
        if (Decoy is { } decoy) return decoy.BePhysicalAttacked(enemy, dmg, attackHand, isBeatBack: false, needSound: true);
        RememberKiller(enemy);
        return base.BePhysicalAttacked(enemy, dmg, attackHand, isBeatBack: false, needSound: true);
    }

    /// <summary>With some luck and the right passive skill a blow heals.</summary>
    public override void CheckDmg2Hp()
    {
        // This only ever raises the flag; a failed roll leaves isDmg2Hp as it was.
        if (state == ActorState.eDied || !HeroLifeRestoreByBeAttackedSkill.isEnable) return;
        if (CommonUtils.CheckRate(HeroLifeRestoreByBeAttackedSkill.triggerRate)) isDmg2Hp = true;
    }

    public override void AttackStatus(BeAttackStatusType status, Actor actor, Actor? enemy, int dmg, float mgRate, bool needSound, MagicType magic)
    {
        base.AttackStatus(status, this, enemy, dmg, mgRate, needSound, magic);
        var audio = AudioManager.GetInstance();
        switch (status)
        {
            case BeAttackStatusType.ePhysicalHit or BeAttackStatusType.eMagicalHit:
                Log.Info($"Hero Lose:{dmg}, {(status == BeAttackStatusType.eMagicalHit ? "Magic Attack" : $"MG :{mgRate}")}");
                // A blow without an enemy is shown as one of unknown magic.
                SkillFxManager.HeroBeAttacked(enemy?.magicType ?? MagicType.eUnknow);
                break;
            case BeAttackStatusType.eArmor:
                infoQueue.Enqueue(new InfoShowObject(GameMacro.HeroArmorStartX, $"{dmg}", Color.White, enemy?.finalAttr.isCritical ?? false));
                audio?.PlayAttackShield();
                break;
            case BeAttackStatusType.eDodge:
                Log.Info("Hero Dodge");
                audio?.PlayAttackHeroMiss();
                SkillFxManager.BeMissFx(true, GetInfoShowPos());
                break;
            case BeAttackStatusType.eBlock or BeAttackStatusType.eImmune:
                Log.Info(status == BeAttackStatusType.eBlock ? "Hero Block" : "Hero Immuned");
                audio?.PlayAttackBlock();
                SkillFxManager.BeBlockFx(true, GetInfoShowPos());
                break;
        }
    }

    /// <summary>A weapon in hand decides how he strikes.</summary>
    public override void SetAttackMode(EquipSlot slotType)
    {
        // While he is enchanting, the mode that is already set must stay, so the weapon is not
        // read.
        if (isEnchanting) return;
        var item = GetValidEquip(slotType);
        (attackMode, magicType) = item is null ? (AttackMode.ePhysicalAttack, MagicType.eUnknow) : (item.attackMode, item.magicType);
        // Both states are renewed on every call, so those of the last weapon go when another hand
        // or an empty one strikes. An empty hand matches neither pattern and drops both.
        Hold(ActorBuffState.eArmorIgnorByWeapon, item is { classType: EquipClassType.eGeneralRemoteClass });
        Hold(ActorBuffState.eEjection, item is { subType: EquipSubType.eWand });
    }

    /// <summary>He reaches ranged monsters that hide.</summary>
    public bool CheckRemoteAttack() => equipList.Exists(static item => item is { attackRange: AttackRange.eRemote, isValid: true });

    public override void RestoreMagic(int restore)
    {
        // The extra amount is added to every restore that comes this way, including those of
        // HpToMp and UseMagicBottle.
        base.RestoreMagic(restore + extraRestoreMagic);
        SkillFxManager.ShowMphlFx();
    }

    public override void RestoreAmor(int restore)
    {
        base.RestoreAmor(restore);
        SkillFxManager.ShowArmorResumeFx();
    }

    public override void ForceRestoreArmor(int restore)
    {
        base.ForceRestoreArmor(restore);
        SkillFxManager.ShowArmorResumeFx();
    }

    public bool HpToMp(float hpRate, int mpInc)
    {
        // The price must be smaller than the share of health he has left: at exactly 0.25 a price
        // of 0.25 is refused. Of 50 MaxHp it costs 12, as 12.5 is rounded down. With full mana
        // nothing is taken.
        if (hpRate >= HpRate || IsFullMp()) return false;
        LoseHp((int)MathF.Floor(MaxHp * hpRate));
        RestoreMagic(mpInc);
        return true;
    }

    public bool MpToHp(float hpRate, int mpDec)
    {
        // Unlike health in HpToMp, mana may be spent to the last point: Mp equal to mpDec is
        // enough.
        if (Mp < mpDec || IsFullHp()) return false;
        LoseMagic(mpDec);
        RestoreHp(hpRate);
        return true;
    }

    public void UseMagicBottle(float hpRate, int magic)
    {
        RestoreHp(hpRate);
        RestoreMagic(magic);
    }

    /// <summary>All his mana; nothing on floors above that one.</summary>
    public bool CheckRestoreMp(int minLvl)
    {
        if (GameData.GetCurrentLevel() < minLvl) return false;
        RestoreAllMagic();
        return true;
    }

    public void InitPuppet(Actor puppet)
    {
        // Half of the health he has now, not of his maximum, so a wounded hero makes a weaker
        // puppet.
        puppet.baseAttr.hp = Rates.ShareUp(Hp, 0.5f);
        puppet.baseAttr.extAttr.resistRate = finalAttr.extAttr.resistRate * 0.5f;
    }

    public override Vector2 GetInfoShowPos() => GameMacro.HeroPosition;

    protected override float InfoDelay => SkillFxManager.AnswerPause;

    /// <summary>He strikes when the player says so, and never back.</summary>
    protected override void EndWound(bool isBeatBack) => base.EndWound(false);

    private void Hold(ActorBuffState buff, bool isHeld)
    {
        if (isHeld) AddBuffState(buff);
        else RemoveBuffState(buff);
    }

    private static void RememberKiller(Actor? enemy)
    {
        // Anything but a monster, null included, leaves the earlier entry in place.
        if (enemy is Monster monster) GameData.SetHeroDieByMonster(monster.AvatarName, monster);
    }
}
