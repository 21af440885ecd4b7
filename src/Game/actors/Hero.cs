using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// The player's character. He lives on the battle page for a whole run, and everybody finds him through <see cref="GetCurHero"/>.
/// Split by topic.
/// </summary>
public sealed partial class Hero : Actor
{
    private const int EventPause = 60; // frames between two event passes

    /// <summary>The hero's half of the round. Every click waits for both halves.</summary>
    public static bool isRoundCompleted { get => Round.isHeroDone; set => Round.isHeroDone = value; }

    /// <summary>Added whenever he gains mana.</summary>
    public static int extraRestoreMagic;

    /// <summary>Added to the cost of every skill.</summary>
    public static int skillCostBuff;

    private static Hero? curHero;

    static Hero() => GameData.onResetAllData += UninitCurHero;

    public int userHeroId;
    public HeroType heroType;
    public int exp, minExp, maxExp;
    public int attrPoints, geniusPoints;
    public int storageSlotNums;
    public List<int> baseEquipList = [];
    public string avatarName = "";
    public int stamina2Hp;

    /// <summary>At this level he learns no more by killing.</summary>
    public int lvlMax = 10;
    public int unlockLvl;

    /// <summary>The level that opens each slot of the skill bar.</summary>
    public int[] skillbarUnLockLevel = [0, 3, 7];

    // For developers.
    public bool isGodMode, isKillerMode;
    public bool isHelpSlotEnabled = true;
    public float criticalFactor;
    public int upgradeHpFactor;
    public string unlockDetail = "";
    public bool isCanUpgrade = true;
    public int reliveTokenCoin = 2;
    public HeroPassiveSkillAttribute? passiveSkill;

    private int heroFrameCount;

    /// <summary>After every change of his stats that is not a reset.</summary>
    public event Action? onHeroAttributeChange;

    public int MF => finalAttr.extAttr.mf;
    public bool HasUsedReliveToken => reliveTokenCoin > 1;

    /// <summary>Null outside a run.</summary>
    public static Hero? GetCurHero() => curHero.OrNone();

    public static void InitCurHero(Hero hero) => curHero = hero;

    public static void UninitCurHero() => curHero = null;

    /// <summary>The cells that an opened one makes reachable.</summary>
    public static int[,] GetVisibleNeighborsByHeroType(HeroType type) => GameMacro.neighborsCross;

    /// <summary>With a new floor the armor is whole.</summary>
    public static void FlushArmor() => GetCurHero()?.InitCurArmor();

    public int GetStamina2Hp() => stamina2Hp;

    public int GetFixHp() => upgradeHpFactor;

    public int GetSkillSlotUnLockNum() => 1 + Math.Max(Array.FindLastIndex(skillbarUnLockLevel, needed => level >= needed), 0);

    public override void CheckState()
    {
        base.CheckState();
        if (isGodMode) state = ActorState.eAlive;
    }

    public override void DoFrame()
    {
        heroFrameCount = heroFrameCount > EventPause ? 1 : heroFrameCount + 1;
        if (isGodMode)
        {
            ForceRestoreAllHp();
            Mp = MaxMp;
            MagicBltUI.IncreaseValToMax();
            state = ActorState.eAlive;
        }
        if (!IsAtLastBreath()) base.DoFrame();
        SettleStats();
        ShowStats();
        if (heroFrameCount == EventPause) GameData.EventWork();
    }

    public override void Reappear()
    {
        base.Reappear();
        isFirstAppeard = true;
    }

    /// <summary>A new floor: what belongs to the old one leaves.</summary>
    public void ClearByLevel()
    {
        foreach (var list in (List<AffixSkillBase>[])[attrAffixList, roundAffixList, gridTurnOverAffixList, gridRoundAffixList, combatBeforeAtkAffixList,
            combatAtkAffixList, combatBeforeBeAtkAffixList, combatBeAtkAffixList, diedAffixList]) ClearAffixListByLevel(list);
        ClearSkillBaseByLevel(autoworkList);
        foreach (var list in (List<AffixSkillBase>[])[godBuffSkillList, roundAffixList, gridTurnOverAffixList, gridRoundAffixList]) ResetAffixListByLevel(list);
        RemoveBuffState(ActorBuffState.eInvisible);
        StopDeeds();
    }

    protected override void OnCreated()
    {
        InitCurHero(this);
        isExistForever = true;
        for (int slot = 0; slot < (int)EquipSlot.eMax; slot++)
        {
            equipList.Add(null);
            backupEquipList.Add(null);
        }
        HeroDatabase.GetActiveHero(GameData.talvoId);
        base.OnCreated();
        (minExp, maxExp) = (HeroLevelAttribute.GetMinExpByLevel(level), HeroLevelAttribute.GetMaxExpByLevel(level));
        SkillUI.InitSkillUI();
        PassiveSkillUI.CheckPassiveSkill();
    }

    /// <summary>A run begins or goes on.</summary>
    protected override void OnStarted()
    {
        HelpBehavior.SetInstance(Get<HelpBehavior>() ?? Owner.Add<HelpBehavior>());
        base.OnStarted();
        if (GameData.isNewGame) BeginRun();
        else GoOn();
    }
}
