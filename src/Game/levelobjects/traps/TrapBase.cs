using Gorvath.Engine;

namespace Gorvath;

/// <summary>Something below a cover that waits for a foot: it springs when the cover opens, and lies there afterwards.</summary>
public abstract class TrapBase : GridBase
{
    private const int PointsOfFloor = 2;

    /// <summary>For so long it is seen what has struck.</summary>
    private const float SpentAfter = 1;

    public TrapType type;
    public TrapAttribute? trapAttr;
    public required Sprite trapSprite;

    /// <summary>The cells beside it can be reached through it.</summary>
    protected bool isUpdateGrid = true;

    /// <summary>Off when somebody has disarmed it; he also opens its neighbours.</summary>
    public bool TrapEffective { get; set; } = true;

    /// <summary>Off when it stands for one that the score has already.</summary>
    public bool IsCounted { get; set; } = true;

    public static string GetTrapObjName(int row, int col) => CellNames.Of("trap_", row, col);

    /// <summary>A perk lets the hero step over some traps.</summary>
    public static bool IsImmune() => CommonUtils.CheckRate(GameData.isBanCarryover ? 0 : GameData.extraTrapImmuneRate);

    public override void OnLeftClick() => Refuse(trapAttr?.detail);

    public override void OnRightClick()
    {
        if (trapAttr is { } row) CommonTooltip.Instance?.ShowBattleItem(true, row.name, row.detail, trapSprite.SpriteName);
    }

    /// <summary>Death uncovers traps too; they strike nobody then.</summary>
    protected override void OnStarted()
    {
        trapAttr = GameData.trapBaseMap?.GetValueOrDefault(type);
        if (Hero.GetCurHero() is not { state: not ActorState.eDied } hero) return;
        if (TrapEffective) Open();
        bool isAvoided = IsImmune();
        if (!isAvoided && IsCounted) Count();
        if (IsRefused(hero)) return;
        if (TrapEffective && !isAvoided)
        {
            RememberKiller();
            Strike(hero);
            if (isUpdateGrid) Run(Settle()); // rocks stay in the way, and look like it
            return;
        }
        SkillFxManager.ShowAnimalTrap(Owner);
        if (isUpdateGrid || !TrapEffective) trapSprite.Tone = PictureTone.Spent;
    }

    protected abstract void Strike(Hero hero);

    /// <summary>The hero does not even notice it.</summary>
    protected virtual bool IsRefused(Hero hero) => false;

    protected static void Stab(Hero hero) => hero.BePhysicalAttacked(Chance.Rules.Range(2, 6), isBeatBack: false, needSound: true);

    /// <summary>A trap springs once; then it is no more than a part of the floor.</summary>
    private IEnumerator<Wait> Settle()
    {
        yield return Wait.Seconds(SpentAfter);
        trapSprite.Tone = PictureTone.Spent;
    }

    private void Open()
    {
        if (isUpdateGrid) OpenAround();
        else GridWork.Show(matrixPos, []);
    }

    private void RememberKiller() => GameData.SetHeroDieByTrap(trapSprite.SpriteName, trapAttr?.id ?? 0, type switch
    {
        TrapType.eSpikeTrap => HeroDieType.eTrapSpike,
        TrapType.eVenomTrap => HeroDieType.eTrapVenom,
        TrapType.eBombTrap => HeroDieType.eTrapBomb,
        _ => HeroDieType.eTrap,
    });

    private static void Count()
    {
        DataStatistics.data.trapCounts++;
        DataStatistics.data.trapScores -= PointsOfFloor * GameData.GetCurrentLevel();
    }
}
