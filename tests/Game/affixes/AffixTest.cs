/*
 * Prepares a floor emptied of its monsters and of what its covers hide, so that an affix can be
 * watched with little else going on. The constructor loads the monsters, sets the rules of chance
 * and calls Enter; a test then places monsters with Add, hands out affixes with Give and lets time
 * pass with PassRound or World.Run. Hero, floor and lists are static, so Enter has to wipe what an
 * earlier floor left in them. Describe writes the state of the hero and the game as text, which
 * can be compared before and after an affix.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>A floor without covers' surprises: monsters are put on it by the test, and rounds pass when it says so.</summary>
public abstract class AffixTest : DungeonTest
{
    /// <summary>A rat without powers of its own.</summary>
    protected const int Plain = 39;

    protected AffixTest()
    {
        Dungeon.KnowMonsters();
        Chance.Rules = new Chance(7);
        Enter();
    }

    protected static Hero Me => Hero.GetCurHero()!;

    /// <summary>Another floor.</summary>
    protected static void Enter()
    {
        Dungeon.Enter(5);
        World.Run(0.5f); // what he can do himself heals him when a floor begins
        // Both this and the clearing below come after the half second, so that what he does at the
        // start of a floor is over and nothing it queued is left.
        Me.RemoveAllAffix();
        GameData.levelAutoWorkList.Clear();
        MagicBltUI.ResetRun();
        foreach (var cover in GridWork.GetAllGridList()) cover.RemoveBindObject();
        foreach (var monster in GameData.monsterList) monster.Owner.Destroy();
        // The lists are emptied last, because the loop above finds the monsters to destroy through
        // monsterList.
        foreach (var list in (System.Collections.IList[])
            [GameData.monsterList, GameData.visiableMonsterList, GameData.remoteMonsterList, MonsterBase.remoteMonsterList]) list.Clear();
        GameData.curLvlMonsterCount = 99; // no reward for the last one
        Me.lvlMax = Me.level; // he learns nothing by killing
    }

    /// <summary>A monster on an opened cell, with these powers and no others.</summary>
    protected static Monster Add(params MonsterAffixAttribute[] powers)
    {
        var cover = GridWork.GetAllGridList()[0];
        cover.OnlyOpenGrid();
        // The place is that of the first cover each time, so several monsters of one test stand on
        // the same spot.
        var monster = MonsterFactory.GenerateMonsterInst(Plain, cover.Owner.Position);
        // Has to be set before ForceInit, which works out the life from it. BlowTests.Life repeats
        // this 40.
        monster.baseAttr.hp = 40;
        monster.ForceInit();
        // Set after ForceInit, so that it replaces whatever powers the monster came with.
        monster.affixList = [.. powers];
        World.Run(0.1f);
        return monster;
    }

    protected static Monster Add(MonsterAffixType type, float val = 0) => Add(Power(type, val));

    /// <summary>
    /// Least and greatest value are equal, so a roll between them can give nothing else, and a
    /// trigger rate of 1 leaves nothing to luck.
    /// </summary>
    protected static MonsterAffixAttribute Power(MonsterAffixType type, float val = 0) =>
        new() { type = type, minVal = val, maxVal = val, triggerRate = 1, affixName = "", affixDetail = "" };

    protected static void Kill(Monster monster)
    {
        monster.ChangeState(ActorState.eDied, false);
        World.Run(0.1f);
    }

    protected static void PassRound()
    {
        GameData.AutoWork();
        GameData.EventWork();
    }

    protected static T Give<T>(T affix, Actor actor, float val = 1, float triggerRate = 1, int round = 1, int targetNum = 1) where T : AffixSkillBase
    {
        // The same instance is returned, so that a test can call RemoveTarget on it later.
        affix.Activate(new AffixBaseAttribute { minVal = val, maxVal = val, triggerRate = triggerRate, round = round, targetNum = targetNum }, actor);
        return affix;
    }

    /// <summary>All that an affix can change beside the actor whom it strikes.</summary>
    protected static string Describe(Hero hero)
    {
        // He is healed first, so that lost life does not count as a difference. The call therefore
        // changes the hero it describes.
        hero.ForceRestoreAllHp();
        List<AffixSkillBase>[] hooks =
        [
            hero.attrAffixList, hero.roundAffixList, hero.gridTurnOverAffixList, hero.gridRoundAffixList,
            hero.combatBeforeAtkAffixList, hero.combatAtkAffixList, hero.combatBeAtkAffixList, hero.diedAffixList,
        ];
        return string.Join('\n',
            SaveText.Write(hero.enhanceAttr), SaveText.Write(hero.finalAttr), SaveText.Write(hero.debuffAttr),
            $"buffs {string.Join(' ', hero.buffStateList)}, debuffs {string.Join(' ', hero.debuffStateList)}, behaviour {string.Join(' ', hero.behaviorList)}",
            $"damage {hero.dmgAllBuff} {hero.dmgPhyBuff} {hero.dmgMagBuff}, taken {hero.takeDmgAllDebuff} {hero.takeDmgPhyDeuff} {hero.takeDmgMagDebuff}",
            $"levels to {hero.lvlMax} {hero.isCanUpgrade}, hand {hero.isHelpSlotEnabled}",
            $"cost {Hero.skillCostBuff} {PropAttribute.extraSoulCost}, mana {Hero.extraRestoreMagic}",
            $"vials {BloodItem.restoreBase} {BloodItem.restoreRate} {BloodVialRateIncAffix.bloodVialRate}",
            $"poison {MPosionSkill.debuffVal}, gold {GoldIncAffix.coinIncRate}",
            $"pay {GameOverUI.coinBonus} {GameOverUI.isCoinPunished}, bottle {SaveText.Write(MagicBltUI.GetStashInfo())}",
            $"exit {Portal.isEnable}, covers {AllGridBlockAffix.isEnable}",
            $"waiting {GameData.eventList.Count} {GameData.levelAutoWorkList.Count} {GameData.randomTaskList.Count} {ExplodeAffix.explodeCount}",
            $"hooks {string.Join(' ', hooks.Select(static list => list.Count))}");
    }
}
