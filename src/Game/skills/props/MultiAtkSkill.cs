using Gorvath.Engine;

namespace Gorvath;

/// <summary>Lets something out of a bottle that strikes one to five times.</summary>
public sealed class MultiAtkSkill : TargetPropSkill
{
    private const int Most = 5;

    protected override bool Feels(Monster monster) => !monster.IsKeptAlive;

    protected override void Work(Monster monster) =>
        SkillFxManager.ShowBottleGoblinSkill(monster, Chance.Rules.Range(1, Most + 1), owner?.GetFinalDmg(EquipSlot.eMainHand) ?? 0);
}
