/*
 * Changes the boss between one body and four while the round is held open. CheckMainBossAction
 * compares her hit points with the next threshold and starts one of two coroutines:
 * StartMakeMonsters spreads her and her parts over the corners, StartMakeOneMonster removes the
 * parts and puts her in the middle. Both wait, call Settle, rearrange the bodies and end in
 * Continue. The static isForceWait is the lock: it is set before a coroutine starts and released
 * only in Continue.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// From one to four, and back.
public sealed partial class ClonerBossMonster
{
    private const float Threshold = 0.25f, BeforeChange = 1, Vanishing = 0.2f, Growing = 0.1f;

    /// <summary>One threshold at a time: who falls past two transforms twice.</summary>
    private void CheckMainBossAction()
    {
        // Parts turn back here because the threshold is static and belongs to the main boss.
        if (isBossSubMonster || isForceWait || state == ActorState.eDied || HpRate >= hpRate) return;
        isForceWait = true;
        // At 0.7 the threshold drops from 0.75 to 0.5 and she splits; at 0.2 it drops from 0.25 to
        // 0 and she is one again. A fall from full to 0.4 passes two thresholds, so the next check
        // after Continue starts a second split.
        hpRate -= Threshold;
        Run(HpRate > Threshold ? StartMakeMonsters() : StartMakeOneMonster());
    }

    private IEnumerator<Wait> StartMakeMonsters()
    {
        // Waits frame by frame instead of once for the whole time, since HoldRound must reset the
        // round's end on each frame.
        for (double end = Clock.Time + BeforeChange; Clock.Time < end;) yield return HoldRound();
        Settle();
        // Taken before MakeMonsters, because new parts copy it in their OnStarted.
        stashArmor = curArmor;
        // Also true at a later split when no part is left; fitting her to medium again then
        // changes nothing.
        bool isFirst = GameData.visiableMonsterList.Count == 1;
        if (isFirst)
        {
            SkillFxManager.ShowBossDisappearAppearFx(Owner.Position);
            for (double end = Clock.Time + Vanishing; Clock.Time < end;) yield return HoldRound();
        }
        var place = Chance.Rules.Pick(posList);
        Appear(this, place);
        if (isFirst) MonsterTemplate.Fit(this, MonsterSizeType.eMedium);
        MakeMonsters([.. posList.Where(cell => cell != place)]);
        // The next AttackWork sorts the shooters by corner before it chooses who strikes.
        isNeedSort = true;
        Continue();
    }

    private IEnumerator<Wait> StartMakeOneMonster()
    {
        for (double end = Clock.Time + BeforeChange; Clock.Time < end;) yield return HoldRound();
        Settle();
        // Others returns a new array, so the loop does not depend on what Disappear does to the
        // visible list.
        foreach (var part in Others())
        {
            SkillFxManager.ShowBossDisappearAppearFx(part.Owner.Position);
            part.ClearAllBuffDebuff();
            part.Disappear();
            Round.Shooters.Remove(part);
            part.Owner.SetActive(false);
        }
        SkillFxManager.ShowBossDisappearAppearFx(Owner.Position);
        ClearAllBuffDebuff();
        // With 7 rows and 8 columns this is (3, 4). It is not in posList, so FitPosition chooses
        // the large picture.
        MoveTo(new Vector2(GameMacro.gridRows / 2, GameMacro.gridCols / 2));
        EnhanceAtk(1);
        for (double end = Clock.Time + Vanishing; Clock.Time < end;) yield return HoldRound();
        SkillFxManager.ShowBossAppearFx(Owner.Position);
        MonsterTemplate.Fit(this, MonsterSizeType.eLarge);
        for (double end = Clock.Time + Growing; Clock.Time < end;) yield return HoldRound();
        Continue();
    }

    /// <summary>The round goes on when she is done, whoever strikes last meanwhile.</summary>
    private static Wait HoldRound()
    {
        isRoundCompleted = false;
        return Wait.Frame;
    }

    /// <summary>What lies on her or runs against her ends.</summary>
    private void Settle()
    {
        RemoveBuffState(ActorBuffState.eAllImmune);
        SkillUI.ClearSkillRound();
        SkillUI.UnInitSkill();
        // The search for a striker begins again at the first shooter.
        attackIndex = 0;
    }

    private static void Continue()
    {
        isForceWait = false;
        isRoundCompleted = curMonsterCount == 0; // else the last striker ends it
    }

    /// <summary>Parts that live are moved and healed to what she has herself; new ones fill the other corners.</summary>
    private void MakeMonsters(List<Vector2> corners)
    {
        // Take fixes its count before corners shrinks. With two parts alive, they use up two of
        // the three corners and MakePart fills the last. The list is the caller's copy, so posList
        // stays whole.
        foreach (var part in Others().Take(corners.Count))
        {
            part.Hp = Hp;
            Appear(part, corners[0]);
            part.ClearAllBuffDebuff();
            corners.RemoveAt(0);
        }
        foreach (var corner in corners) MakePart(corner);
        ClearAllBuffDebuff();
    }

    /// <summary>Weaker than she is, and twice as easily hurt.</summary>
    private void MakePart(Vector2 corner)
    {
        if (BossMonsterAttrClone.GetMonsterListByBossType(monsterType)?[0] is not { } row) return;
        (row.hp, row.level, row.tcId, row.tokenCoins) = (Hp, level - 1, 0, 0);
        row.baseAttr.extAttr.mgRate--;
        // Born in the middle and moved to its corner below; when the factory gives null, that
        // corner stays empty.
        if (MonsterFactory.GenerateBossMonster(row, GameMacro.gridRows / 2, GameMacro.gridCols / 2, MonsterSizeType.eMedium) is not { } part) return;
        // Has to be set before OnStarted runs, or the part would reset the thresholds and turns of
        // the whole fight.
        part.isBossSubMonster = true;
        Appear(part, corner);
        part.AttrMaxDebuff(new BaseAttribute { extAttr = new BaseExtAttribute { atkRate = 0.5f } });
    }

    private static void Appear(MonsterBase body, Vector2 cell)
    {
        body.MoveTo(cell);
        // Shown after the move, as it reads the new position.
        SkillFxManager.ShowBossAppearFx(body.Owner.Position);
    }
}
