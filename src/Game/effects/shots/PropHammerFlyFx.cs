using Gorvath.Engine;

namespace Gorvath;

/// <summary>Stuns where it lands.</summary>
public sealed class PropHammerFlyFx : Component, IMoveEnd
{
    public HeroStunSkill? root;
    public PropAttribute? attr;
    public Actor? owner, target;

    public void OnMoveToEnd()
    {
        Owner.Destroy();
        if (root is null || attr is null || target.OrNone() is not { } struck) return;
        root.SetOwner(owner);
        root.SetSkillAttr(new SkillBaseAttribute { skillName = nameof(HammerSkill), round = (int)attr.effectVal });
        root.SetTarget(struck);
        if (!string.IsNullOrEmpty(attr.sound)) AudioManager.GetInstance()?.PlayPropSound(attr.sound);
    }
}
