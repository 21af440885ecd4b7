/*
 * Moves a monster that was hit to a random usable cell and hides it under the cover there.
 * AutoWork returns false if the monster is suspended, dead, inactive or was not hit; with no free
 * cell it returns true and the monster stays.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A monster that slips under another cover when it is hit, and is whole again when it is found.</summary>
public sealed class EscapeAffix : RoundAffixBase
{
    public EscapeAffix() => isTargetSelf = true;

    public override bool AutoWork()
    {
        if (isSuspend || owner is not MonsterBase { state: not ActorState.eDied, isBeHited: true } monster) return false;
        if (monster.IsHasBehaviorState(ActorBehaviorState.eInActive)) return false;
        var free = GridWork.GetUsableGridList();
        if (free.Count > 0) Hide(monster, Chance.Rules.Pick(free));
        return true;
    }

    private static void Hide(MonsterBase monster, MaskGrid cover)
    {
        // Kept before MoveTo changes the position, because the clean-up at the end concerns the
        // cell that was left.
        var left = monster.matrixPos;
        SkillFxManager.ShowTransferMonsterBeginFx(monster.Owner.Position);
        monster.StopAllAnim();
        monster.Disappear();
        monster.RemoveOccupancy();
        monster.MoveTo(cover.matrixPos);
        // From here on the cover holds the monster's object, which is therefore switched off.
        HelpBehavior.InitGridBind(cover, MaskGridBindType.eMonster, monster.Owner);
        monster.Owner.SetActive(false);
        monster.RemoveDebuffState(ActorDebuffState.eAtkDown);
        monster.RemoveBuffState(ActorBuffState.eAtkUp);
        monster.RemoveDebuffState(ActorDebuffState.eHpDown);
        monster.RemoveBuffState(ActorBuffState.eHpUp);
        DisappearinglScene.RemoveFromDisappearedList(left);
        HelpBehavior.GetInstance()?.DelayUpdateGrids(left);
        monster.ForceInitEx();
    }
}
