/*
 * Dooms an ordinary monster first, and then starts the treasure box effect on it.
 */
namespace Gorvath;

/// <summary>A monster becomes money.</summary>
public sealed class CoinGiftSkill : TargetPropSkill
{
    public CoinGiftSkill() => isTargetActive = false;

    protected override bool Suits(Monster monster) => IsOrdinary(monster);

    protected override void Work(Monster monster)
    {
        Doom(monster);
        SkillFxManager.ShowTheTreasureBoxFx1(monster);
    }
}
