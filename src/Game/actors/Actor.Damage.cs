/*
 * Rolls the damage of an actor's own blow and takes blows from others. CalculateDmg leaves its
 * result in the striker's finalAttr, where GetFinalDmg reads it. The struck actor adds its extra
 * damage, applies resistance if the blow is magic, then mitigation; a physical blow next wears
 * down armor. What remains goes to Hurt when there is an enemy and to HurtByNobody when there is
 * none, and EndWound then closes the hit in the round state. The Be...Attacked methods answer
 * false only when the enemy doesn't exist, so true doesn't mean that hit points were lost.
 */
using Gorvath.Engine;

namespace Gorvath;

// How much a blow does, and to what.
public abstract partial class Actor
{
    /// <summary>
    /// The rod bonus is added to the attack rate and so counts in any blow; the jab factor
    /// multiplies critical damage only.
    /// </summary>
    private const float RodBonus = 0.2f, JabFactor = 2;

    public virtual float GetFixCritical() => 1.5f;

    /// <summary>
    /// Runs before resistance and mitigation, so whatever an override adds is reduced along with
    /// the rest.
    /// </summary>
    public virtual int TakeExtraDmg(AttackMode mode, int dmg) => dmg;

    /// <summary>The damage of a blow with that hand, into <c>finalAttr</c>. Only a full calculation counts debuffs and can be critical.</summary>
    public virtual void CalculateDmg(EquipSlot attackHand, bool isFullCalculate)
    {
        int weapon = 0;
        float rate = maxAttr.extAttr.atkRate, factor = 1;
        if (GetValidEquip(attackHand) is { } item)
        {
            weapon = item.GetATK() + item.GetAttrBonus();
            if (item.subType == EquipSubType.eRod) rate += RodBonus;
            if (item.classType == EquipClassType.eJabClass) factor = JabFactor;
        }
        if (isFullCalculate) rate -= debuffAttr.extAttr.atkRate;
        // With weapon 15, base damage 5 and rate 0.5 this is 1.5 * 20 = 30. The floor of 1 holds
        // even when debuffs push the rate below -1.
        finalAttr.damage = Math.Max(Rates.Up((1 + rate) * (weapon + maxAttr.damage)), 1);
        // The buff makes the blow critical without a roll. Writing the flag in partial
        // calculations too clears what an earlier blow left there.
        finalAttr.isCritical = (IsHasBuffState(ActorBuffState.eCriticalCall) || CommonUtils.CheckRate(finalAttr.extAttr.criticalAtkRate)) && isFullCalculate;
        if (!finalAttr.isCritical) return;
        SpendCall(ActorBuffState.eCriticalCall);
        Log.Info($"{actorName} critical attack, criticalRate = {finalAttr.extAttr.criticalAtkRate}");
        // Continuing with 30 and the default 1.5, a critical blow does 45, or 90 with a jab
        // weapon.
        finalAttr.damage = Rates.Up(factor * (GetFixCritical() * finalAttr.damage));
    }

    public int GetFinalDmg(EquipSlot attackHand)
    {
        // Each call rolls for a critical again and overwrites finalAttr, so two calls for one blow
        // can differ.
        CalculateDmg(attackHand, true);
        return finalAttr.damage;
    }

    /// <summary>A blow of that kind would take something from it.</summary>
    public bool Feels(AttackMode mode) =>
        !IsKeptAlive && !IsHasBuffState(mode == AttackMode.eMagicAttack ? ActorBuffState.eMagicalImmune : ActorBuffState.ePhysicalImmune);

    /// <summary>What a blow with the enemy's own damage takes: from armor and life, or from life alone when it is magic.</summary>
    public int Foretell(Actor enemy, int dmg) =>
        enemy.attackMode == AttackMode.eMagicAttack ? FeelMagic(Resist(dmg, enemy), enemy) : FeelBlow(dmg);

    /// <param name="dmg">0 takes the enemy's own.</param>
    public virtual bool BePhysicalAttacked(Actor? enemy, int dmg, EquipSlot attackHand, bool isBeatBack, bool needSound)
    {
        if (!enemy.Exists()) return false;
        isBeHited = true;
        if (IsHasBuffState(ActorBuffState.ePhysicalImmune)) return true;
        if (IsUnhurt(isBeatBack, enemy)) return true;
        if (dmg <= 0) dmg = enemy.GetFinalDmg(attackHand);
        dmg = FeelBlow(dmg);
        int left = DoArmorWork(enemy, dmg);
        // Adds to what is already counted; only a blow that heals, in Hurt, sets it back to 0
        // here.
        realTakeDmg += left;
        enemy.realDmg = realTakeDmg;
        // When armor has taken it all, Hurt is skipped, and with it revenge and the hit status,
        // but the wound below must still end.
        if (left > 0) Hurt(enemy, left, BeAttackStatusType.ePhysicalHit, isBeatBack, needSound, MagicType.eUnknow);
        EndWound(isBeatBack);
        return true;
    }

    /// <summary>Magic passes the armor. The enemy's own damage meets the resistance twice.</summary>
    public virtual bool BeMagicalAttacked(Actor? enemy, int dmg, MagicType type, EquipSlot attackHand, bool isBeatBack, bool needSound)
    {
        if (!enemy.Exists()) return false;
        isBeHited = true;
        if (IsHasBuffState(ActorBuffState.eMagicalImmune)) return true;
        if (IsUnhurt(isBeatBack, enemy)) return true;
        // An undead enemy strikes with the hit points it has lost. At resistance 0.5 an own damage
        // of 40 becomes 20 here and 10 in FeelMagic, while a given damage of 40 becomes 20.
        if (dmg <= 0) dmg = Resist(enemy.IsHasBuffState(ActorBuffState.eUndead) ? enemy.LostHp : enemy.GetFinalDmg(attackHand), enemy);
        dmg = FeelMagic(dmg, enemy);
        realTakeDmg += dmg;
        enemy.realDmg = realTakeDmg;
        Hurt(enemy, dmg, BeAttackStatusType.eMagicalHit, isBeatBack, needSound, type == MagicType.eUnknow ? enemy.magicType : type);
        EndWound(isBeatBack);
        return true;
    }

    /// <summary>Nobody's blow: a trap, an effect.</summary>
    public virtual bool BePhysicalAttacked(int dmg, bool isBeatBack, bool needSound)
    {
        isBeHited = true;
        if (IsHasBuffState(ActorBuffState.ePhysicalImmune) || IsUnhurt(isBeatBack, null)) return true;
        return HurtByNobody(DoArmorWork(null, Mitigate(dmg)), BeAttackStatusType.ePhysicalHit, isBeatBack, needSound, MagicType.eUnknow);
    }

    public virtual bool BeMagicalAttacked(int dmg, MagicType type, bool isBeatBack, bool needSound)
    {
        isBeHited = true;
        if (IsHasBuffState(ActorBuffState.eMagicalImmune) || IsUnhurt(isBeatBack, null)) return true;
        // With no enemy, no debuff lowers the resistance, and TakeExtraDmg isn't asked.
        return HurtByNobody(Mitigate(Resist(dmg)), BeAttackStatusType.eMagicalHit, isBeatBack, needSound, type);
    }

    /// <summary>Asks neither armor nor immunity.</summary>
    public virtual bool BeForcePhysicalAttacked(int dmg, bool isBeatBack, bool needSound)
    {
        isBeHited = true;
        return HurtByNobody(dmg, BeAttackStatusType.ePhysicalHit, isBeatBack, needSound, MagicType.eUnknow);
    }

    /// <summary>
    /// Unlike the physical counterpart this respects immunity and resistance, but not mitigation or
    /// eCanNotBeHurted.
    /// </summary>
    public virtual bool BeForceMagicalAttacked(int dmg, MagicType type, bool isBeatBack, bool needSound)
    {
        isBeHited = true;
        if (IsHasBuffState(ActorBuffState.eMagicalImmune)) return true;
        return HurtByNobody(Math.Max(Resist(dmg), 1), BeAttackStatusType.eMagicalHit, isBeatBack, needSound, type);
    }

    /// <summary>The damage that the armor leaves.</summary>
    public virtual int DoArmorWork(Actor? enemy, int dmg)
    {
        preArmor = curArmor;
        if (curArmor <= 0 || enemy.Exists() && enemy.IsHasBuffState(ActorBuffState.eArmorIgnorByWeapon)) return dmg;
        // Damage 10 against armor 4 takes 4 and leaves 6; the smaller of the two keeps armor from
        // going below 0.
        int taken = Math.Min(dmg, curArmor);
        curArmor -= taken;
        AttackStatus(BeAttackStatusType.eArmor, this, enemy, taken, 0, false, MagicType.eUnknow);
        return dmg - taken;
    }

    /// <summary>
    /// At least 1 gets through, even at a rate of 1 or with damage 0.
    /// </summary>
    private int Mitigate(int dmg) => Math.Max(Rates.Up(dmg * (1 - finalAttr.extAttr.mgRate)), 1);

    /// <summary>
    /// The enemy's debuffAttr rate is subtracted from the resistance: 0.5 less 0.25 leaves 0.25, so
    /// 40 becomes 30. There is no lower limit here; callers apply one afterwards.
    /// </summary>
    private int Resist(int dmg, Actor? enemy = null) =>
        Rates.Up((1 - (finalAttr.extAttr.resistRate - (enemy?.debuffAttr.extAttr.resistRate ?? 0))) * dmg);

    private int FeelBlow(int dmg) => Mitigate(TakeExtraDmg(AttackMode.ePhysicalAttack, dmg));

    private int FeelMagic(int dmg, Actor enemy) => Mitigate(Resist(TakeExtraDmg(AttackMode.eMagicAttack, dmg), enemy));

    /// <summary>
    /// True means the blow is already closed, wound included, so the caller must return at once.
    /// </summary>
    private bool IsUnhurt(bool isBeatBack, Actor? enemy)
    {
        if (!IsHasBehaviorState(ActorBehaviorState.eCanNotBeHurted)) return false;
        EndWound(isBeatBack);
        DoCanNotBeHurtedWork(isBeatBack, enemy);
        return true;
    }

    private void Hurt(Actor enemy, int dmg, BeAttackStatusType status, bool isBeatBack, bool needSound, MagicType type)
    {
        if (isDmg2Hp || IsHasBuffState(ActorBuffState.eDmg2Hp))
        {
            RestoreHp(dmg);
            // A blow that heals counts as no damage for either side, and triggers no revenge.
            realTakeDmg = enemy.realDmg = 0;
            return;
        }
        LoseHpEx(dmg, 0);
        // Revenge costs the enemy twice the damage directly, past its armor and immunities, and
        // only when no counterblow follows.
        if (!isBeatBack && IsHasBuffState(ActorBuffState.eRevenge)) enemy.LoseHp(2 * dmg);
        beAttackState = status;
        AttackStatus(status, this, enemy, dmg, 0, needSound, type);
    }

    private bool HurtByNobody(int dmg, BeAttackStatusType status, bool isBeatBack, bool needSound, MagicType type)
    {
        // Armor may have left 0; the wound still ends below, so the round isn't held up.
        if (dmg > 0)
        {
            if (isDmg2Hp || IsHasBuffState(ActorBuffState.eDmg2Hp)) RestoreHp(dmg);
            else
            {
                LoseHpEx(dmg, 0);
                AttackStatus(status, this, null, dmg, 0, needSound, type);
            }
        }
        EndWound(isBeatBack);
        return true;
    }
}
