using Gorvath.Engine;

namespace Gorvath;

/// <summary>Each monster in sight becomes a blood vial, or a bomb.</summary>
public sealed class RandomGiftSkill : SightPropSkill
{
    protected override void Work(Monster monster)
    {
        if (!monster.Kill()) return;
        if (Chance.Rules.Fraction() < 0.5f) InteractivePool.GenerateBlood(monster.matrixPos, true);
        else if (!monster.isHasKey) InteractivePool.GenerateTrap(monster.matrixPos, TrapType.eBombTrap, true); // nobody gets at a key below one
    }
}
