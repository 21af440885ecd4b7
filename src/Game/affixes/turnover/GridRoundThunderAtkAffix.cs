/*
 * Hits one random available monster with thunder, for the share affectVal of the hero's main-hand
 * damage. Without a hero or a monster nothing happens.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Lightning strikes one of the monsters in sight with each cell.</summary>
public sealed class GridRoundThunderAtkAffix : GridTurnOverAffixBase
{
    public GridRoundThunderAtkAffix() => isClearByLevel = true;

    public override bool AutoWork()
    {
        if (isSuspend || Hero.GetCurHero() is not { } hero || GameData.GetAvailableMonsterList() is not { Count: > 0 } monsters) return true;
        var struck = Chance.Rules.Pick(monsters);
        // Set ahead of the attack, so that it is in force when the lightning lands.
        struck.AddDebuffState(ActorDebuffState.eForceBeHurted, true);
        struck.BeForceMagicalAttacked(Rates.ShareUp(hero.GetFinalDmg(EquipSlot.eMainHand), affectVal), MagicType.eThunder, isBeatBack: false, needSound: true);
        return true;
    }
}
