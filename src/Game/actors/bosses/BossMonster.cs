using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Waits on the last floor and guards the way out. Its death ends the run.</summary>
public abstract class BossMonster : Monster
{
    private const float ImmuneRate = 0.5f;
    private const int Score = 1000;
    private const float SecondsToFall = 2.4f;

    /// <param name="panel">Gives the boss its widgets.</param>
    [SetsRequiredMembers]
    protected BossMonster(Monster panel) : base(panel) { }

    /// <summary>The texts that tell what it can do.</summary>
    protected abstract (string Name, string Detail) Power { get; }

    /// <summary>Every other blow finds it immune to whatever else comes with the blow, until the round is over.</summary>
    public override bool BeAttacked(Actor? enemy)
    {
        if (CommonUtils.CheckRate(ImmuneRate)) AddBuffState(ActorBuffState.eAllImmune);
        return base.BeAttacked(enemy);
    }

    public override int GetDropScores() => (int)GameData.sceneMode * Score;

    public override List<CommonTooltipMonsterSkillAttribute> GetToolTipDetail() =>
        [.. base.GetToolTipDetail(), new CommonTooltipMonsterSkillAttribute { name = Localization.Get(Power.Name), detail = Localization.Get(Power.Detail) }];

    public override bool NeedMonsterTipBg() => false;

    protected override void OnStep()
    {
        base.OnStep();
        if (Round.IsOver) RemoveBuffState(ActorBuffState.eAllImmune);
    }

    /// <summary>Each fight with one begins with its sheet: there is a trick to it.</summary>
    protected override void OnStarted()
    {
        base.OnStarted();
        if (!isBossSubMonster && isInit) Run(Introduce());
    }

    /// <summary>Its fall is seen before anything covers it, and who waits with a story is heard. If that was no ending, the verses come now.</summary>
    protected static void EndRun() => HelpBehavior.GetInstance()?.Run(Fall());

    protected void GuardExit() => new ExitGuardAffix().Activate(null, this);

    /// <summary>Its body covers four cells; its own is one of them.</summary>
    /// <param name="side">Where the others lie: 1 is right and up.</param>
    protected static void FitBody(MonsterBase body, Vector2 side) =>
        body.Owner.Position = GetPositionInGameScene(body.Row, body.Col) + side * new Vector2(GameMacro.gridWidth, GameMacro.gridHeight) / 2;

    /// <summary>Nobody is born under her or beside her, and nothing lies there: she reaches one cell up and left, and then there is the ring around.</summary>
    protected void KeepCellsFree() =>
        GameData.usableGridList.RemoveAll(cell => cell.X >= Row - 2 && cell.X <= Row + 1 && cell.Y >= Col - 2 && cell.Y <= Col + 1);

    protected void EnhanceAtk(float atkRate) => AttrMaxEnhance(new BaseAttribute { extAttr = new BaseExtAttribute { atkRate = atkRate } }, true);

    /// <summary>All who are shown, without the boss.</summary>
    protected MonsterBase[] Others() => [.. GameData.visiableMonsterList.Where(one => one != this)];

    protected void TakeOthersAlong()
    {
        foreach (var other in Others()) other.ChangeState(ActorState.eDied, false);
    }

    /// <summary>The rows of its servants, scaled to the floor, a level below it.</summary>
    protected List<MonsterAttrClone> ReadServants(params ReadOnlySpan<MonsterType> types)
    {
        var rows = new List<MonsterAttrClone>();
        foreach (var type in types) rows.AddRange(MonsterDatabase.GetSubMonsterByType(type) ?? []);
        foreach (var row in rows)
        {
            row.CorrectMonsterAttr();
            (row.level, row.monsterLvlType) = (level - 1, MonsterLevelType.eSubMonster);
        }
        return rows;
    }

    private static IEnumerator<Wait> Fall()
    {
        GameOverUI.Fall();
        CommonTooltipPoem.Prepare();
        yield return Wait.Seconds(SecondsToFall);
        if (!GameOverUI.isFalling || CommonTooltip.Instance is not { loading.isShowingLoading: false }) yield break; // he has not waited for it
        GameOverUI.isFalling = false;
        BackpackInit.CloseIfOpen();
        yield return Wait.Until(static () => EventDispatcher.eventList.Count == 0 && EventDispatcher.GetInstance() is not { isNext: false });
        if (GameOverUI.IsEndingTold) GameOverUI.EndWonRun(); // else a story has ended it
    }
}
