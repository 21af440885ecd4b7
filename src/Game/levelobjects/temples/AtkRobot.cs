using Gorvath.Engine;

namespace Gorvath;

/// <summary>Strikes a monster with lightning for each cell that is opened, until the floor is left.</summary>
public sealed class AtkRobot : TempleAuxiliaryBase
{
    public GridRoundThunderAtkAffix? rootSkill;

    /// <summary>The light that a silver stone leaves, and a golden one.</summary>
    public required SceneObject fxObj2, fxObj3;

    protected override bool GoesOn => true;

    /// <summary>There is a cell to open, and somebody who feels lightning, be it below a cover.</summary>
    protected override bool IsOfUse(Hero hero) => GridWork.GetAllGridList().Count > 0 && GameData.monsterList.Exists(static one =>
        one.Exists() && one.state != ActorState.eDied && !one.IsHasDebuffState(ActorDebuffState.ePetrochemical) && one.Feels(AttackMode.eMagicAttack));

    /// <summary>Of the hero's own damage.</summary>
    protected override (float Gold, float Silver, float Copper) Gifts => (1.5f, 1, 0.5f);

    public static GridRoundThunderAtkAffix Begin(Hero hero, float val)
    {
        var strike = new GridRoundThunderAtkAffix();
        strike.SetAffixAttr(new AffixBaseAttribute { minVal = val, maxVal = val });
        strike.SetOwner(hero);
        return strike;
    }

    /// <summary>The floor sinks below it.</summary>
    public void Stop() => rootSkill?.Suspend();

    protected override void Bless(Hero hero, float val)
    {
        fxObj = mainType switch { SceneStarType.eGold => fxObj3, SceneStarType.eSilver => fxObj2, _ => fxObj };
        rootSkill = Begin(hero, val);
        AudioManager.GetInstance()?.PlayThunder();
    }
}
