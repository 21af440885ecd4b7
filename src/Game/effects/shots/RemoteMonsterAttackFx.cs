using Gorvath.Engine;

namespace Gorvath;

/// <summary>A shot of pure magic: it is gone a moment after it struck.</summary>
public sealed class RemoteMonsterAttackFx : MonsterShot
{
    public bool isEnd;

    public override bool CheckEnd() => isEnd;

    public override void EndWork()
    {
        base.EndWork();
        Owner.Destroy();
    }

    public override void OnMoveToEnd()
    {
        base.OnMoveToEnd();
        SkillFxManager.ShowMagicBurst(Owner);
        Run(setAttack(0));
    }

    private IEnumerator<Wait> setAttack(float seconds)
    {
        yield return Wait.Seconds(seconds);
        isEnd = true;
    }
}
