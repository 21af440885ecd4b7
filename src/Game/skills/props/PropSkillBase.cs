namespace Gorvath;

/// <summary>
/// A prop on the bar. A use is one step: it is paid, counted and done at once; what lasts longer hands itself to a
/// <see cref="SkillBase"/>. A rule class sets in its constructor how it is aimed, and says in <see cref="DoWork"/> what it does.
/// </summary>
public abstract class PropSkillBase
{
    /// <summary>What every use of a prop restores. Nobody gives life for it yet.</summary>
    private static int restoreMpBase, restoreHpBase;

    public PropAttribute? attr;

    // How it is aimed, the first that is set; a prop without any is for a monster.
    public bool isTargetSelf, isTargetAll, isTargetGrid, isTargetForgeGrid, isTargetAuxliary;

    /// <summary>The target keeps acting.</summary>
    public bool isTargetActive = true;
    public Actor? owner, target;
    public GridBase? gridTarget;

    /// <summary>The place on the bar that holds it.</summary>
    public PropUI btnObj = null!;

    /// <summary>It wears out.</summary>
    public bool isCanBeDestroyed = true;

    /// <summary>Uses left.</summary>
    public int destroyCounter = 1;

    /// <summary>A use makes its sound, and gives what every use gives.</summary>
    protected virtual bool HasCompany => !string.IsNullOrEmpty(attr?.sound);

    /// <summary>It takes more than its price: what every use heals by the way does not make up for that.</summary>
    protected virtual bool TakesMore => false;

    /// <summary>A use would change nothing now: he is warned.</summary>
    public bool IsWasted => owner is Hero hero && !IsOfUse(hero) && !IsMadeUpFor(hero);

    /// <summary>What every use of a prop heals: some heroes learn it.</summary>
    private static int Healing => restoreHpBase + (HeroResotreHpByUsePropSkill.isEnable ? HeroResotreHpByUsePropSkill.GetEffectVal() : 0);

    static PropSkillBase() => GameData.onResetAllData += static () => restoreMpBase = restoreHpBase = 0;

    public static void AddRestoreMpBase(int val) => restoreMpBase = Math.Max(restoreMpBase + val, 0);

    public static void AddRestoreHpBase(int val) => restoreHpBase = Math.Max(restoreHpBase + val, 0);

    /// <param name="row">One that never wears out has 0 uses.</param>
    public void SetSkillAttr(PropAttribute? row)
    {
        attr = row;
        if (row is null) return;
        destroyCounter = row.destroyCounter;
        btnObj.Owner.SetActive(destroyCounter != 0);
        if (destroyCounter == 0) isCanBeDestroyed = false;
    }

    public void SetOwner(Actor? actor) => owner = actor;

    public int GetLeftUseCount() => destroyCounter;

    public void SetLeftUseCount(int count) => destroyCounter = count;

    public bool IsDestroy() => isCanBeDestroyed && destroyCounter == 0;

    /// <summary>Uses it on an actor, or on nobody in particular. What the target turns down is paid all the same.</summary>
    public virtual bool SetTarget(Actor? actor)
    {
        target = actor;
        if (!isTargetActive) actor?.AddBehavoirState(ActorBehaviorState.eInActive);
        bool isDone = Use();
        GameData.EventWork();
        return isDone;
    }

    public virtual bool SetGrid(GridBase grid)
    {
        gridTarget = grid;
        return Use();
    }

    /// <param name="tips">Why not; it comes with a general answer, which stays if there is no better one.</param>
    public virtual bool CheckIsTrigger(ref string tips)
    {
        if (MagicBltUI.MagicVal >= (attr?.GetFullCost() ?? 0)) return true;
        tips = Localization.Get("at_not_enough_soul");
        return false;
    }

    /// <summary>False when the target turns it down.</summary>
    public virtual bool DoWork() => true;

    /// <summary>A place whose prop is used up is free.</summary>
    public virtual void EndWork()
    {
        if (IsDestroy()) btnObj.Owner.SetActive(false);
        DataStatistics.data.usedProps++;
    }

    public virtual List<Monster> CheckAvailableMonster() => GameData.GetAvailableMonsterList().FindAll(CheckSkillCanEffectMonster);

    public virtual bool CheckSkillCanEffectMonster(Monster monster) => monster.Owner.IsActive;

    public virtual List<GridBase> GetDirectionTargets() => [];

    /// <summary>A use on that target would change nothing now.</summary>
    public bool IsWastedOn(GridBase one) => owner is Hero hero && !IsOfUseOn(one) && !IsMadeUpFor(hero);

    /// <summary>It would change something for him, for a monster or on the board.</summary>
    protected virtual bool IsOfUse(Hero hero) => true;

    /// <summary>It would change something for that target.</summary>
    protected virtual bool IsOfUseOn(GridBase one) => true;

    /// <summary>The covers that hide such a thing. He learns that there are none.</summary>
    protected static List<MaskGrid> Search(MaskGridBindType type)
    {
        var found = GridWork.GetGridListByBindType(type);
        if (found.Count == 0) CommonTooltip.Instance?.ShowToast(Localization.Get("at_searched_in_vain"), 3, false);
        return found;
    }

    /// <summary>What the striker does by force, past armor and shield, would take something from it.</summary>
    protected static bool IsOpenTo(Actor? striker, Monster monster) =>
        striker?.attackMode == AttackMode.eMagicAttack ? monster.Feels(AttackMode.eMagicAttack) : !monster.IsKeptAlive;

    /// <summary>The use itself gives him some: one god pays for it.</summary>
    protected static bool BringsMana(Hero hero) => restoreMpBase > 0 && hero.CanGainMana;

    private bool Use()
    {
        MagicBltUI.DecreaseVal(attr?.GetFullCost() ?? 0);
        if (isCanBeDestroyed && destroyCounter >= 1) destroyCounter--;
        if (HasCompany) Accompany(attr!.sound);
        bool isDone = DoWork();
        if (isDone) EndWork();
        return isDone;
    }

    /// <summary>Every use heals him, and he needs it. A god's point of mana, for which he pays souls, is worth no prop.</summary>
    private bool IsMadeUpFor(Hero hero) => HasCompany && !TakesMore && Healing > 0 && hero.CanHeal;

    /// <summary>What every use brings along, whatever the prop.</summary>
    private static void Accompany(string sound)
    {
        AudioManager.GetInstance()?.PlayPropSound(sound);
        if (Healing > 0) Hero.GetCurHero()?.RestoreHp(Healing);
        if (restoreMpBase > 0) Hero.GetCurHero()?.RestoreMagic(restoreMpBase);
    }
}
