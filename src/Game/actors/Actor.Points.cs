namespace Gorvath;

// Hit points, mana and armor.
public abstract partial class Actor
{
    public int preArmor, curArmor, maxArmor;

    /// <summary>It has one hit point, and somebody sees to it that this is not lost.</summary>
    public bool IsKeptAlive => Hp <= 1 && IsUndying;

    /// <summary>However much it loses next, one hit point is left.</summary>
    public bool IsSpared => IsUndying || IsHasBuffState(ActorBuffState.eUndeadOnce);

    private bool IsUndying => IsHasBuffState(ActorBuffState.eUndead) || IsHasBuffState(ActorBuffState.eUndeadEx);

    public void RestoreHp(int restore) => RestoreHpByClamp(restore, true);

    public void RestoreHp(float rate) => RestoreHp(Rates.ShareUp(MaxHp, rate));

    public void RestoreHp(float rate, int restore) => RestoreHp(Rates.Up(restore + MaxHp * rate));

    public void RestoreAllHp() => RestoreHp(MaxHp);

    /// <summary>Also for the dead, and whatever holds healing back.</summary>
    public void ForceRestoreAllHp() => Hp = MaxHp;

    /// <param name="isClamp">Not beyond the maximum.</param>
    public void RestoreHpByClamp(int restore, bool isClamp)
    {
        if (state == ActorState.eDied) return;
        if (IsHasBehaviorState(ActorBehaviorState.eHpCanNotBeRestored))
        {
            if (GameData.FindHpRestoreLockMonster() is { } thief) SkillFxManager.HpFly(GameMacro.HeroPosition, thief.Owner.Position, false);
            return;
        }
        int before = Hp, after = before + restore;
        Hp = isClamp && after > MaxHp ? Math.Max(MaxHp, Math.Min(before, after)) : after;
        if (Hp > before) PushShowInfo($"{Hp - before}", Healing);
    }

    /// <param name="minVal">What is left at least.</param>
    public void LoseHpEx(int lose, int minVal)
    {
        Hp -= lose;
        int floor = minVal;
        if (minVal == 1 || IsUndying) floor = 1;
        else if (IsHasBuffState(ActorBuffState.eUndeadOnce))
        {
            floor = 1;
            if (Hp <= 0) RemoveBuffState(ActorBuffState.eUndeadOnce);
        }
        if (Hp <= 0 && IsHasBuffState(ActorBuffState.eUndeadEx)) OnKeptAlive();
        Hp = Math.Max(Hp, floor);
        SkillFxManager.ShowLossHPFx(this is not Hero, Owner.Position);
        CheckState();
    }

    /// <summary>It would have died, had not somebody kept it from that.</summary>
    protected virtual void OnKeptAlive() { }

    /// <summary>A share of what it has now; the amount is answered.</summary>
    public int LoseHpEx(float rate, int minVal)
    {
        int lose = Rates.ShareUp(Hp, rate);
        LoseHpEx(lose, minVal);
        return lose;
    }

    /// <summary>At least 1.</summary>
    public void LoseHp(int lose) => LoseHpEx(Math.Max(lose, 1), 0);

    public int LoseHp(float rate) => LoseHpEx(rate, 0);

    public int LoseAllHp() => LoseHpEx(1f, 0);

    /// <summary>A share of the maximum.</summary>
    public int LoseHpByMax(float rate)
    {
        int lose = Rates.ShareUp(MaxHp, rate);
        LoseHp(lose);
        return lose;
    }

    /// <summary>More room, but no healing, unless it was full.</summary>
    public void HpMaxEnhanceOnly(int hp)
    {
        if (hp <= 0) return;
        enhanceAttr.hp += hp;
        maxAttr.hp += hp;
        if (HpRate >= 1) Hp = MaxHp;
    }

    public virtual void RestoreMagic(int restore)
    {
        if (IsHasBehaviorState(ActorBehaviorState.eMpCanNotBeRestored))
        {
            if (GameData.FindMpRestoreLockMonster(null) is { } thief)
                SkillFxManager.ManaFly(SkillFxManager.GetHeroManaFlyPosition(this), thief.Owner.Position, false);
            return;
        }
        Mp = Math.Min(Mp + restore, MaxMp);
    }

    public void RestoreAllMagic() => RestoreMagic(MaxMp);

    public void LoseMagic(int lose)
    {
        int left = Mp - lose;
        Mp = Math.Max(left, 0);
        if (left == 0 && this is Hero) AudioManager.GetInstance()?.PlayManaRunout();
    }

    public void LoseAllMagic() => LoseMagic(MaxMp);

    /// <summary>Armor takes physical blows before the hit points do.</summary>
    public virtual void InitCurArmor() =>
        preArmor = curArmor = maxArmor = Rates.Up((equipEnhanceAttr.maxDEF + maxAttr.extAttr.armor) * (maxAttr.extAttr.armorRate + 1));

    public virtual void RestoreAmor(int restore)
    {
        preArmor = curArmor;
        curArmor += restore;
        CommonUtils.ClampMaximum2Int(ref curArmor, maxArmor);
    }

    public void RestoreAllArmor() => RestoreAmor(maxArmor - curArmor);

    /// <summary>Also beyond the maximum.</summary>
    public virtual void ForceRestoreArmor(int restore)
    {
        preArmor = curArmor;
        curArmor += restore;
    }

    public void LoseArmor(int lose)
    {
        preArmor = curArmor;
        curArmor = Math.Max(curArmor - lose, 0);
    }

    public void LoseArmorByRate(float rate) => LoseArmor(Rates.ShareUp(maxArmor, rate));
}
