/*
 * Strips the armor from randomly drawn monsters, one to five draws per cast.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A wind that takes the armor of some monsters.</summary>
public sealed class HeroArmorCleanerSkill : HeroSelfSkill
{
    private const int Most = 5;

    public override bool CheckIsTrigger(Actor actor) => IsAnybodyThere;

    protected override bool IsOfUse(Hero hero) => GameData.GetAvailableMonsterList().Exists(static one => one.curArmor > 0);

    protected override void Apply()
    {
        var monsters = GameData.GetAvailableMonsterList();
        // Without monsters there is nothing to draw from.
        if (monsters.Count == 0) return;
        AudioManager.GetInstance()?.PlayHeavyWindSound();
        for (int left = Chance.Rules.Range(1, Most + 1); left > 0; left--)
        {
            // The list isn't shortened, so a monster can be drawn again with no armor left: three
            // draws may strip only one monster.
            var struck = Chance.Rules.Pick(monsters);
            struck.LoseArmor(struck.curArmor);
            SkillFxManager.ShowColdWindSkill(struck.Owner.Position);
        }
    }
}
