/*
 * Hits one to three random monsters with magic. Apply draws the number first, then picks that many
 * from the available list, giving each its own random element but the same damage.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Breathes on up to three monsters.</summary>
public sealed class HeroMultipleTargetSkill : HeroSelfSkill
{
    private const int Most = 3;

    public override bool CheckIsTrigger(Actor actor) => IsAnybodyThere;

    protected override bool IsOfUse(Hero hero) => IsAnybodyOpenToMagic;

    protected override void Apply()
    {
        var monsters = GameData.GetAvailableMonsterList();
        // Read once, since luck is part of it: all who are struck share one roll.
        int damage = FinalDmg;
        AudioManager.GetInstance()?.PlayDragManSkillSound();
        for (int left = Chance.Rules.Range(1, Math.Min(monsters.Count, Most) + 1); left > 0 && monsters.Count > 0; left--)
        {
            var struck = Chance.Rules.Pick(monsters);
            // Nobody is struck twice. A dead pick still uses up one of the turns.
            monsters.Remove(struck);
            if (struck.state == ActorState.eDied) continue;
            SkillFxManager.ShowDragManSkillFx(struck.Owner.Position);
            var breath = (MagicType)Chance.Rules.Range((int)MagicType.eFire, (int)MagicType.eThunder + 1);
            struck.BeForceMagicalAttacked(damage, breath, isBeatBack: false, needSound: false);
        }
    }
}
