using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// The core of a monster: its kind and rank, what it carries, how it comes and goes. The round, death, rewards and looks stand in
/// files of their own. Fields of the row's names are filled from it.
/// </summary>
public abstract partial class MonsterBase : Actor
{
    private const float SecondsToBeSeen = 0.4f;
    private const string Prefix = "monster_", NoPicture = "default_monster";
    private const int MostHp = 999;
    private const float MostDodge = 0.5f;

    /// <summary>First of its kind that the player meets: its tooltip opens.</summary>
    public bool isShowInfo;
    public string avatarName = "";
    public MonsterType monsterType;
    public MonsterSizeType sizeType;
    public MonsterLevelType monsterLvlType = MonsterLevelType.eNormal;
    public MonsterRemotePhysicAttackDisplayType remoteAttackDisplayType;
    public int tcId;

    /// <summary>Its cry; empty is silent.</summary>
    public string wave = "";
    public int giveExp;
    public float giveExpMulti;
    public int minFloor = 1, maxFloor = 1;
    public int tokenCoins;
    public float bloodDropRate;
    public List<SkillBaseAttribute> passiveSkillList = [];
    public List<MonsterAffixAttribute> affixList = [];

    /// <summary>A prop of the hero has moved it.</summary>
    public bool isTransfered;

    /// <summary>Turns to stone instead of dying.</summary>
    public bool isBossSubMonster;
    public bool isShareHp;
    public bool isHasKey;

    /// <summary>Gives mana when it dies.</summary>
    public bool isHasMagicTag;
    public bool isHasSoul = true;

    private float hitExtra = 1;

    public string AvatarName
    {
        get => string.IsNullOrEmpty(avatarName) ? NoPicture : avatarName;
        set
        {
            avatarName = value;
            avatarComponent.SpriteName = AvatarName;
        }
    }

    public bool IsDropMagic => isHasMagicTag;

    public string GetSpriteName() => AvatarName;

    public static string GetMonsterObjName(int row, int col) => CellNames.Of(Prefix, row, col);

    /// <summary>The monster that is seen on a cell.</summary>
    public static MonsterBase? FindMonster(int row, int col) => SceneObject.Find(GetMonsterObjName(row, col))?.Get<MonsterBase>();

    /// <summary>The hard limits of a monster's rates.</summary>
    public static ActorAttribute ClampAttr(ActorAttribute attr)
    {
        var rates = attr.extAttr;
        rates.dodgeRate = Math.Clamp(rates.dodgeRate, 0, MostDodge);
        CommonUtils.ClampMinimum2Float(ref rates.blkRate, 0);
        CommonUtils.ClampMinimum2Float(ref rates.criticalAtkRate, 0);
        return attr;
    }

    public override void InitAttr(bool isReset, bool isInitEquip, bool isInitBase)
    {
        base.InitAttr(isReset, isInitEquip, false);
        ClampAttr(finalAttr);
        ownDamage = GetDamgeVal();
        ShowDamage();
    }

    /// <summary>Its own damage, without what this hero takes more.</summary>
    public int GetDamgeVal()
    {
        CalculateDmg(EquipSlot.eUnknow, false);
        return finalAttr.damage;
    }

    public override void CalculateDmg(EquipSlot attackHand, bool isFullCalculate)
    {
        base.CalculateDmg(attackHand, isFullCalculate);
        finalAttr.damage = Math.Clamp(finalAttr.damage + maxAttr.extAttr.dmgExtra, 1, MostHp);
    }

    public override float GetFixCritical() => 2;

    /// <summary>Who has missed hits more easily the next time.</summary>
    public override bool HitSamples(float rate)
    {
        bool isHit = CommonUtils.CheckRate(MathF.Min(hitExtra * rate, 1));
        if (!isHit) hitExtra = 2;
        else if (Round.IsOver) hitExtra = 1;
        return isHit;
    }

    public override void DoFrame()
    {
        base.DoFrame();
        if (state != ActorState.eDied)
        {
            FollowStats();
            return;
        }
        Die();
    }

    public override void Reappear()
    {
        ClearAttackActor();
        ClearBeAttackActor();
        Rest(); // a blow that it was in the middle of ended when it went out of sight
        base.Reappear();
        if (state == ActorState.eDied) return;
        // Who sleeps or is stone holds no cover, also after a side level.
        bool isAwake = !IsHasDebuffState(ActorDebuffState.eSleep) && !IsHasDebuffState(ActorDebuffState.ePetrochemical);
        if (rangeMode == AttackRange.eClose && isAwake) HoldCovers();
        if (!GameData.visiableMonsterList.Contains(this)) GameData.visiableMonsterList.Add(this);
        GameData.usableGridList.Remove(matrixPos);
        if (isFirstAppeard) SetAllAffixState(false);
        isFirstAppeard = true;
    }

    public override void Disappear()
    {
        base.Disappear();
        CheckRoundEnd();
        GameData.visiableMonsterList.Remove(this);
        GameData.RemoveAutoWork(this);
        FreeCell();
        SetAllAffixState(true);
    }

    /// <summary>To shoot is one of its affixes: what is left stands close, and holds no cover.</summary>
    public override void RemoveAllAffix()
    {
        base.RemoveAllAffix();
        foreach (var affix in GameData.eventList.Where(affix => affix.owner == this).Reverse().ToArray()) affix.RemoveTarget();
        affixList.Clear();
        SettleStats();
        if (state == ActorState.eDied || rangeMode != AttackRange.eRemote) return;
        rangeMode = AttackRange.eClose;
        Round.Shooters.Remove(this);
        AddBehavoirState(ActorBehaviorState.eUnblock);
    }

    /// <summary>What it has done to the hero lives on; what it has done for itself goes, also an element that it has found.</summary>
    public override void RemoveAllSkills()
    {
        foreach (var skill in autoworkList.OfType<MonsterSkillBase>().Reverse().ToArray()) skill.UnInit();
        skillList.Clear();
        var casts = Hero.GetCurHero()?.autoworkList.OfType<SkillBase>().Where(cast => cast.owner == this && cast is MgSkill or MEnchantingSkill);
        foreach (var cast in casts?.ToArray() ?? []) cast.UnInit();
        if (GameData.monsterBaseMap?.GetValueOrDefault(id) is { } kind) (attackMode, magicType, isEnchanting) = (kind.attackMode, kind.magicType, false);
    }

    public void ClearAllBuffDebuff()
    {
        foreach (var skill in autoworkList.OfType<SkillBase>().Where(static skill => skill.buffType == BuffType.eDebuff).Reverse().ToArray()) skill.DoUnInit();
        skillList.Clear();
    }

    /// <summary>Armor for the moment; the maximum stays. It waits until the monster stands.</summary>
    public void ArmorEnhance(float rate) => Run(EnhanceArmor(() => Rates.ShareUp(maxArmor, rate)));

    public void ArmorEnhance(int val) => Run(EnhanceArmor(() => val));

    public void ArmorEnhance(Func<int> amount) => Run(EnhanceArmor(amount));

    /// <summary>As it was made, without anything that has changed it since.</summary>
    public void ForceInitEx()
    {
        enhanceAttr = new BaseAttribute();
        foreach (AutoWorkBase work in (AutoWorkBase[])[.. GameData.eventList, .. attrAffixList, .. Hero.GetCurHero()?.autoworkList ?? []]) work.Forget(this);
        ForceInit();
    }

    /// <summary>A decoy has half the hit points of whom it stands for.</summary>
    public void InitPuppet(Actor puppet) => puppet.baseAttr.hp = Rates.ShareUp(maxAttr.hp, 0.5f);

    public bool IsHasAffix(MonsterAffixType type) => affixList.Exists(affix => affix.type == type);

    /// <summary>The same for what is at work.</summary>
    public static bool CheckAffix(List<AffixSkillBase> list, MonsterAffixType type) =>
        list.Exists(affix => affix.attr is MonsterAffixAttribute row && row.type == type);

    public bool IsHasSkill(MonsterActiveSkillType type) => skillList.OfType<MonsterActiveSkillAttribute>().Any(skill => skill.skillType == type);

    public bool IsInSheepStatus() => IsHasDebuffState(ActorDebuffState.eSheep);

    public bool IsInAllAffixLoseStatus() => IsHasDebuffState(ActorDebuffState.eAllAffixLose);

    /// <summary>A guard of a boss turns to stone instead of dying.</summary>
    protected virtual void Die()
    {
        if (!isBossSubMonster)
        {
            DoDiedWork();
            return;
        }
        GetUp(1);
        AddDebuffState(ActorDebuffState.ePetrochemical, true);
        (GameData.GetBossMonster() as IronThroneBossMonster)?.WatchGuards();
    }

    /// <summary>Comes into view: only now it gets skills and affixes. For a dead hero there is just the picture.</summary>
    protected override void OnStarted()
    {
        base.OnStarted();
        if (!GameData.isBanMagicDrop && CommonUtils.CheckRate(GameMacro.manaDropRate)) isHasMagicTag = true;
        ShowPanel();
        bool isHeroDead = Hero.GetCurHero() is { state: ActorState.eDied };
        bool isTold = monsterLvlType == MonsterLevelType.eNormal && !isHeroDead && GameData.curSceneType != SceneType.eTutorial;
        if (isTold && !MonsterDatabase.CheckInMonsterBook(id))
        {
            MonsterDatabase.AddToMonsterBook(id);
            isShowInfo = true;
        }
        if (isHeroDead) return;
        TakePowers();
        if (wave != "") AudioManager.GetInstance()?.PlayMonsterCry(wave);
        Reappear();
        isInit = true;
        if (isShowInfo) Run(Introduce());
    }

    /// <summary>What its row says that it can do, from now on.</summary>
    protected void TakePowers()
    {
        MakeSkills();
        foreach (var row in affixList.ToArray()) MonsterAffixFactory.GenerateByType(row.type)?.Activate(row, this);
        InitAttr(isReset: true, isInitEquip: false, isInitBase: false);
    }

    /// <summary>First it is seen, then explained, with all its powers.</summary>
    protected IEnumerator<Wait> Introduce()
    {
        while (CommonTooltip.Instance is { loading.isShowingLoading: true }) yield return Wait.Frame;
        yield return Wait.Seconds(SecondsToBeSeen);
        if (state != ActorState.eDied) OnRightClick();
    }

    private void MakeSkills()
    {
        foreach (var row in skillList.OfType<MonsterActiveSkillAttribute>().ToArray())
        {
            if (MonsterSkillFactory.GenerateByType(row.skillType) is not { } skill) continue;
            skill.SetSkillAttr(row);
            skill.SetOwner(this);
        }
    }

    private IEnumerator<Wait> EnhanceArmor(Func<int> amount)
    {
        while (!isInit) yield return Wait.Frame;
        if (state != ActorState.eDied) curArmor = Math.Max(curArmor + amount(), 0);
    }
}
