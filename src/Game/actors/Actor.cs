namespace Gorvath;

/// <summary>Whoever fights: the hero, monsters, decoys. Split by topic; subclasses call the base's operations first.</summary>
public abstract partial class Actor : GridBase
{
    public int id;
    public string actorName = "", actorDetail = "", actorClass = "";
    public int level;

    /// <summary>From the row, and what the hero learns.</summary>
    public ActorAttribute baseAttr = new();

    /// <summary>What counts now; hit points and mana are its <c>hp</c> and <c>magic</c>.</summary>
    public ActorAttribute finalAttr = new();

    /// <summary>The base and all enhancements.</summary>
    public ActorAttribute maxAttr = new();
    public EquipAttribute equipEnhanceAttr = new();
    public BaseAttribute enhanceAttr = new(), debuffAttr = new();

    public AttackRange rangeMode;
    public AttackMode attackMode;
    public MagicType magicType;

    /// <summary>Who strikes first when the hero attacks.</summary>
    public ActionSquence actionSeq;

    /// <summary>By <see cref="EquipSlot"/>; 12 entries for who wears things, else none.</summary>
    public List<EquipAttribute?> equipList = [];
    public List<SkillBaseAttribute> skillList = [];
    public List<SkillReleaseState> skillReleaseStateList = [];

    /// <summary>Stays among those who take rounds when it dies.</summary>
    public bool isExistForever;
    public bool needDiedFx = true;
    public bool isInit;
    public bool isAppeared;
    public bool isFirstAppeard;

    private BaseAttribute preMaxAttr = new();
    private CutPoints cutHp, cutMagic;

    public int Hp
    {
        get => finalAttr.hp;
        set
        {
            if (value < finalAttr.hp) cutHp = default;
            finalAttr.hp = value;
        }
    }

    /// <summary>At least 1, whatever curses take: else nothing would heal him any more, and the next level would kill him.</summary>
    public int MaxHp => Math.Max(maxAttr.GetFullHp(), 1);
    public float HpRate => (float)Hp / MaxHp;
    public int LostHp => MaxHp - Hp;

    public int Mp
    {
        get => finalAttr.magic;
        protected set
        {
            if (value == 0) cutMagic = default; // all that he had, and not only the price of a skill
            finalAttr.magic = value;
        }
    }

    public int MaxMp => Math.Max(maxAttr.GetFullMp(), 0);
    public int Strength => finalAttr.strength;
    public int Dex => finalAttr.dex;
    public int Intelligence => finalAttr.intelligence;
    public float HitRate => finalAttr.extAttr.hitRate;
    public float HelpHandHitRate => finalAttr.extAttr.helpHandHitRate;
    public float DodgeRate => finalAttr.extAttr.dodgeRate;

    public bool IsAlive() => Hp > 0;

    public bool IsFullHp() => Hp >= MaxHp;

    public bool IsFullMp() => Mp == MaxMp;

    /// <summary>Healing would change something: he lacks life, and nobody holds it back.</summary>
    public bool CanHeal => !IsFullHp() && !IsHasBehaviorState(ActorBehaviorState.eHpCanNotBeRestored);

    /// <summary>The same for mana.</summary>
    public bool CanGainMana => !IsFullMp() && !IsHasBehaviorState(ActorBehaviorState.eMpCanNotBeRestored);

    public bool IsCriticalAttack() => finalAttr.isCritical;

    /// <summary>Makes the stats anew. With <paramref name="isReset"/> hit points and mana are full, else they move with their maximum.</summary>
    public virtual void InitAttr(bool isReset, bool isInitEquip, bool isInitBase)
    {
        isStatsChanged = false;
        var (oldMaxHp, oldMaxMp) = (MaxHp, MaxMp);
        Clamp(baseAttr);
        maxAttr = baseAttr.DeepClone<ActorAttribute>();
        AddDerivedRates(maxAttr);
        if (isInitEquip) InitEquip();
        else maxAttr.AddVal(enhanceAttr, isCheckMax: true);
        Clamp(maxAttr);
        var (oldHp, oldMagic) = (finalAttr.hp, finalAttr.magic);
        finalAttr = maxAttr.DeepClone<ActorAttribute>();
        finalAttr.GenerateFinal(isCheckMin: true, isCheckMax: true);
        Clamp(finalAttr);
        if (isReset) finalAttr.hp = MaxHp;
        else
        {
            var change = maxAttr.DeepClone<BaseAttribute>();
            change.SubVal(preMaxAttr);
            int hp = Follow(oldHp, preMaxAttr.hp, change.hp, change.extAttr.hpRate, isInitEquip);
            int magic = Follow(oldMagic, preMaxAttr.magic, change.magic, change.extAttr.mpRate, isInitEquip);
            if (isInitEquip) (cutHp, cutMagic) = (cutHp.Fit(ref hp, oldMaxHp, MaxHp), cutMagic.Fit(ref magic, oldMaxMp, MaxMp));
            CommonUtils.ClampMaximum2Int(ref hp, MaxHp);
            CommonUtils.ClampMaximum2Int(ref magic, MaxMp);
            (finalAttr.hp, finalAttr.magic) = (state == ActorState.eDied ? 0 : Math.Max(hp, 1), Math.Max(magic, 0));
        }
        if (isReset || !isInitEquip && Hp < oldHp) cutHp = default;
        if (isReset || !isInitEquip && Mp < oldMagic) cutMagic = default;
        preMaxAttr = maxAttr.DeepClone<BaseAttribute>();
    }

    public virtual void InitEquip() => maxAttr.AddVal(enhanceAttr, isCheckMin: true, isCheckMax: true);

    /// <summary>Something was given or taken, and the stats don't have it yet.</summary>
    private bool isStatsChanged;

    /// <summary>Once, however much was given or taken since.</summary>
    public void SettleStats()
    {
        if (isStatsChanged) InitAttr(isReset: false, isInitEquip: false, isInitBase: false);
    }

    /// <summary>Stats as they were saved: the next change moves life and mana from there.</summary>
    public void SetStats(ActorAttribute basic, ActorAttribute final, ActorAttribute max, BaseAttribute enhance, EquipAttribute equipEnhance)
    {
        (baseAttr, finalAttr, maxAttr, enhanceAttr, equipEnhanceAttr) = (basic, final, max, enhance, equipEnhance);
        preMaxAttr = max.DeepClone<BaseAttribute>();
        isStatsChanged = false;
    }

    /// <summary>A buff, or its end: then with the negative block. The sum has no cap, so that what is taken is what was given.</summary>
    public void AttrMaxEnhance(BaseAttribute? attr, bool isRefresh)
    {
        if (attr is null) return;
        enhanceAttr.AddVal(attr);
        isStatsChanged = true;
        if (isRefresh) InitAttr(isReset: false, isInitEquip: false, isInitBase: false);
    }

    public void AttrMaxDebuff(BaseAttribute? attr) => debuffAttr.AddVal(attr);

    /// <summary>The stats from the base, from everything else, or both, with their rates applied.</summary>
    public virtual EquipAttribute GetTotalAttrVal(AttrOperateAction act)
    {
        var total = new EquipAttribute();
        if (act != AttrOperateAction.eGetEnhance)
        {
            total.AddVal(baseAttr, isCheckMin: act == AttrOperateAction.eGetBase, isCheckMax: true);
            AddDerivedRates(total);
        }
        if (act != AttrOperateAction.eGetBase) total.AddVal(enhanceAttr, isCheckMin: act == AttrOperateAction.eGetAll, isCheckMax: true);
        total.GenerateFinal(act != AttrOperateAction.eGetEnhance, true);
        return total;
    }

    public EquipAttribute? GetEquipBySlot(EquipSlot slot) => equipList.ElementAtOrDefault((int)slot);

    /// <summary>The same in a fight: what he can't use counts as none.</summary>
    public EquipAttribute? GetValidEquip(EquipSlot slot) => GetEquipBySlot(slot) is { isValid: true } item ? item : null;

    public bool CheckIsEquiped(EquipSlot slot) => GetEquipBySlot(slot) != null;

    /// <summary>Two weapons strike.</summary>
    public bool CheckHelpHandIsOffensive() => GetValidEquip(EquipSlot.eHelpHand) is { type: EquipType.eOffensive };

    public virtual void CheckIsTwoOffensiveEquips() { }

    /// <summary>Rates that follow from the base stats.</summary>
    protected virtual void AddDerivedRates(BaseAttribute attr) { }

    private static void Clamp(ActorAttribute attr)
    {
        CommonUtils.ClampMaximum2Int(ref attr.hp, BaseAttribute.MaxStat);
        CommonUtils.ClampMaximum2Int(ref attr.magic, ActorAttribute.MaxMana);
        CommonUtils.ClampMaximum2Int(ref attr.damage, BaseAttribute.MaxStat);
    }

    /// <summary>What is left of hit points or mana after their maximum has changed. Putting on an item heals nobody.</summary>
    private static int Follow(int old, int oldMax, int change, float rateChange, bool isInitEquip)
    {
        if (old == 0 || isInitEquip) return old;
        float moved = (oldMax + Math.Max(change, 0)) * rateChange + change;
        return old + MathF.Sign(moved) * Rates.Up(MathF.Abs(moved));
    }
}
