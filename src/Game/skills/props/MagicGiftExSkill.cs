/*
 * Runs the gift effect on monsters that are no boss and carry no magic tag, either as a prop or
 * through a static call that needs no prop.
 */
namespace Gorvath;

/// <summary>Puts mana into all monsters in sight, for whoever kills them.</summary>
public sealed class MagicGiftExSkill : SightPropSkill
{
    /// <summary>
    /// Sorts out the dead itself, since it does not go through the base pass.
    /// </summary>
    public static void DoMagicGift()
    {
        foreach (var monster in GameData.GetAvailableMonsterList().Where(static one => one.state != ActorState.eDied && IsEmpty(one)))
            SkillFxManager.ShowMagicGiftFx(monster);
    }

    protected override bool Suits(Monster monster) => IsEmpty(monster);

    protected override void Work(Monster monster) => SkillFxManager.ShowMagicGiftFx(monster);

    private static bool IsEmpty(Monster monster) => !GameData.isBossBattle && monster is { monsterLvlType: not MonsterLevelType.eBoss, isHasMagicTag: false };
}
