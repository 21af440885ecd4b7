/*
 * Moves one monster to a random free cell. Move does the bookkeeping for the old and the new cell,
 * and UpdateFloor has to follow it. The two are static and separate so that the prop for all
 * monsters can move many and refresh once. CheckIsTrigger makes sure of a free cell, which Move
 * takes for granted.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Sends a monster somewhere else.</summary>
public sealed class TransferSkill : TargetPropSkill
{
    public static void Move(Monster monster)
    {
        monster.StopAllAnim();
        var before = monster.matrixPos;
        // Drawn before the old cell is handed back, so that freeing it cannot bring it into this
        // draw.
        var cell = Chance.Rules.Pick(GameData.usableGridList);
        GameData.usableGridList.Remove(cell);
        GameData.AddUsableGrid(before);
        DisappearinglScene.RemoveFromDisappearedList(before);
        // Has to come before MoveTo to show at the place the monster leaves; the end effect reads
        // the position afterwards.
        SkillFxManager.ShowTransferMonsterBeginFx(monster.Owner.Position);
        monster.MoveTo(cell);
        GridWork.FreeCovers(before);
        if (!GridWork.IsRemoteMonsterInAtkRange((int)before.X, (int)before.Y)) GridWork.remoteMonsterGridList.Add(before);
        monster.isTransfered = true;
        GridWork.HoldCovers(cell);
        SkillFxManager.ShowTransferMonsterEndFx(monster.Owner.Position);
    }

    public static void UpdateFloor()
    {
        GridWork.UpdateRemoteMonsterGrids();
        GridWork.UpdateClearTrapGrids();
        DisappearinglScene.UpdateDisappearedList();
    }

    /// <summary>Also who is stone.</summary>
    public override List<Monster> CheckAvailableMonster() => [.. GameData.visiableMonsterList.OfType<Monster>().Where(CheckSkillCanEffectMonster)];

    public override bool CheckIsTrigger(ref string tips)
    {
        // Without a free cell it refuses and leaves the tip unchanged.
        if (!base.CheckIsTrigger(ref tips) || GameData.usableGridList.Count == 0) return false;
        if (!GameData.isBossBattle) return true;
        tips = Localization.Get("ppc_boss");
        return false;
    }

    protected override bool StillSuits(Monster monster) => monster.monsterLvlType != MonsterLevelType.eBoss;

    protected override void Work(Monster monster)
    {
        Move(monster);
        UpdateFloor();
    }
}
