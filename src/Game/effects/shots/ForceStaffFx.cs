/*
 * Leads a bolt along a list of actors, one leap at a time. StartAnimation stores the list and Move
 * starts a leap; its end steps the index on and runs DelayMethod. That strikes whoever was reached
 * and calls Move again, until the last one is reached and the bolt is destroyed.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A bolt that leaps from one monster to the next, and strikes each but the first.</summary>
public sealed class ForceStaffFx : Component, IPositionFxMoveEnd
{
    private const float LastLook = 0.2f;

    public required PositionFxBase positionAnimation;

    private IReadOnlyList<Actor> mMonsterList = [];
    private IReadOnlyList<int> dmgList = [];
    private int index;

    public void StartAnimation(IReadOnlyList<Actor> monsters, IReadOnlyList<int> damages)
    {
        (mMonsterList, dmgList, index) = (monsters, damages, 0);
        positionAnimation.bindObject = Owner;
        if (monsters.Count < 2) Owner.Destroy();
        else Move();
    }

    public void OnPositionFxMoveEnd()
    {
        index++;
        Run(DelayMethod());
    }

    private IEnumerator<Wait> DelayMethod()
    {
        // The dead are not struck, but the bolt still leaps on from where they stood.
        if (mMonsterList[index].OrNone() is { state: not ActorState.eDied, IsOn: true } struck)
        {
            struck.AddDebuffState(ActorDebuffState.eForceBeHurted, true);
            // Damages begin with the second monster: for A, B and C, B takes entry 0 and C entry
            // 1.
            struck.BeMagicalAttacked(dmgList[index - 1], MagicType.eFire, isBeatBack: false, needSound: true);
        }
        if (index < mMonsterList.Count - 1) Move();
        else
        {
            yield return Wait.Seconds(LastLook);
            Owner.Destroy();
        }
    }

    private void Move()
    {
        (positionAnimation.StartPos, positionAnimation.EndPos) = (mMonsterList[index].Owner.Position, mMonsterList[index + 1].Owner.Position);
        positionAnimation.StartAnimation();
    }
}
