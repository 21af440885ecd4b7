/*
 * Turns a row into a live monster by filling the row's block of stats and handing it over with the
 * other fields. Bosses come through here as well, after their fields are copied into a
 * MonsterAttrClone, so a change here reaches them too.
 */
namespace Gorvath;

public sealed partial class MonsterAttrClone
{
    /// <summary>Makes a monster of the row.</summary>
    public void SetToMonster(Monster monster)
    {
        SetToBaseAttr();
        // The monster gets this same block, not a copy, so what changes in one shows in the other.
        var attr = baseAttr;
        (attr.hp, attr.damage) = ((int)hp, (int)damage);
        // Casts drop the fraction: armor of 12.9 becomes 12.
        attr.extAttr.armor = (int)armor;
        (attr.extAttr.hitRate, attr.extAttr.dodgeRate, attr.extAttr.blkRate) = (hitRate, dodgeRate, blkRate);
        (attr.extAttr.criticalAtkRate, attr.extAttr.resistRate) = (criticalRate, resistRate);
        (monster.id, monster.level, monster.baseAttr, monster.actorName, monster.actorDetail) = (id, level, attr, actorName, actorDetail);
        (monster.avatarName, monster.monsterType, monster.wave, monster.monsterLvlType) = (avatarName, monsterType, wave, monsterLvlType);
        (monster.rangeMode, monster.remoteAttackDisplayType) = (rangeMode, remoteAttackDisplayType);
        (monster.attackMode, monster.magicType) = (attackMode, magicType);
        (monster.giveExp, monster.giveExpMulti, monster.tcId, monster.tokenCoins) = ((int)giveExp, giveExpMulti, tcId, tokenCoins);
        (monster.minFloor, monster.maxFloor) = (minFloor, maxFloor);
        (monster.skillList, monster.passiveSkillList, monster.affixList) = (skillList, passiveSkillList, affixList);
    }
}
