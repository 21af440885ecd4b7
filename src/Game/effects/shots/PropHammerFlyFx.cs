/*
 * Removes the hammer on landing and hands the stun to HeroStunSkill, provided that skill, prop and
 * target are all there.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Stuns where it lands.</summary>
public sealed class PropHammerFlyFx : Component, IMoveEnd
{
    public HeroStunSkill? root;
    public PropAttribute? attr;
    public Actor? owner, target;

    private readonly int thrownIn = Round.Number;

    public void OnMoveToEnd()
    {
        Owner.Destroy();
        if (root is null || attr is null || target.OrNone() is not { } struck) return;
        // Rounds spent in flight are taken off the stun: an effect of 3, thrown in round 5 and
        // landing in round 6, leaves 2.
        int flown = Round.Number - thrownIn; // whom it flies at stands still already
        root.SetOwner(owner);
        root.SetSkillAttr(new SkillBaseAttribute { skillName = nameof(HammerSkill), round = (int)attr.effectVal - flown });
        root.SetTarget(struck);
        if (!string.IsNullOrEmpty(attr.sound)) AudioManager.GetInstance()?.PlayPropSound(attr.sound);
    }
}
