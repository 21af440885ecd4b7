/*
 * Strips armor through the single use that AuxiliaryBase grants; a click while no available
 * monster wears any counts as of no use.
 */
namespace Gorvath;

/// <summary>Takes the armor off the first monsters that have any.</summary>
public sealed class ArmorCleaner : AuxiliaryBase
{
    private const int Monsters = 3;

    protected override bool IsOfUse(Hero hero) => GameData.GetAvailableMonsterList().Exists(static one => one.curArmor > 0);

    protected override void Work(Hero hero)
    {
        var armored = GameData.GetAvailableMonsterList().Where(static one => one.curArmor > 0);
        // The filter runs as the loop advances, so clearing one monster's armor doesn't shift
        // which ones follow.
        foreach (var monster in armored.Take(Monsters)) monster.preArmor = monster.curArmor = 0;
        AudioManager.GetInstance()?.PlayArmorCleannerUse();
    }
}
