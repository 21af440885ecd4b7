/*
 * Takes MaxStat off the chosen monster's extra damage and marks it with eAtkSunder. Suits turns
 * marked monsters away, so the cut is not made twice.
 */
namespace Gorvath;

/// <summary>A monster forgets how to strike: it does 1 damage.</summary>
public sealed class AtkSunderSkill : TargetPropSkill
{
    protected override bool Suits(Monster monster) => IsMortal(monster) && !monster.IsHasDebuffState(ActorDebuffState.eAtkSunder);

    /// <summary>
    /// At 1 damage there is nothing left to take.
    /// </summary>
    protected override bool Feels(Monster monster) => monster.GetDamgeVal() > 1;

    protected override void Work(Monster monster)
    {
        monster.AttrMaxEnhance(new BaseAttribute { extAttr = new BaseExtAttribute { dmgExtra = -BaseAttribute.MaxStat } }, true);
        monster.AddDebuffState(ActorDebuffState.eAtkSunder, true);
    }
}
