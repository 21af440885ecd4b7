/*
 * Plays one frame sequence in flight and, if a magic attacker shot it, another on impact, while
 * the base class deals the blow.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A missile with frames: twelve on its way, others where it strikes.</summary>
public sealed class RemoteMonsterAttackAni : MonsterShot
{
    private const int LaunchFrames = 12;
    private const float ImpactSeconds = 0.4f;

    public FrameSequence? beginSpriteAni, endSpriteAni;

    /// <summary>
    /// It is OnMoveToEnd that destroys the object, so the effect does not end by this check.
    /// </summary>
    public override bool CheckEnd() => false;

    /// <param name="seconds">The flight's.</param>
    public void Begin(float seconds)
    {
        if (beginSpriteAni is null) return;
        // Fits the twelve frames to the flight: 0.5 seconds gives 24 a second. The cast drops any
        // fraction.
        beginSpriteAni.FramesPerSecond = (int)(LaunchFrames / seconds);
        beginSpriteAni.Enabled = true;
    }

    public override void OnMoveToEnd()
    {
        base.OnMoveToEnd();
        Play(endAudio);
        // A shooter that is gone or does not use magic gets no impact picture.
        if (monster.OrNone() is not { attackMode: AttackMode.eMagicAttack })
        {
            Owner.Destroy();
            return;
        }
        if (beginSpriteAni != null) beginSpriteAni.Enabled = false;
        if (endSpriteAni != null) endSpriteAni.Enabled = true;
        else SkillFxManager.ShowMagicBurst(Owner);
        Owner.DestroyAfter(endSpriteAni is null ? 0 : ImpactSeconds);
    }
}
