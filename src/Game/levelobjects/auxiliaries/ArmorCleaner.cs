namespace Gorvath;

/// <summary>Strips the first monsters in armor.</summary>
public sealed class ArmorCleaner : AuxiliaryBase
{
    private const int Monsters = 3;

    protected override void Work(Hero hero)
    {
        foreach (var monster in GameData.GetAvailableMonsterList().Where(static one => one.curArmor > 0).Take(Monsters)) monster.preArmor = monster.curArmor = 0;
        AudioManager.GetInstance()?.PlayArmorCleannerUse();
    }
}
