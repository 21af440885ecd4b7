namespace Gorvath;

/// <summary>Freezes a monster so deep that mana grows in it.</summary>
public sealed class HeroFrostExSkill : HeroFrostSkill
{
    public override bool Init()
    {
        if (!base.Init()) return false;
        SkillFxManager.ShowDeepFreezeSkill(target.Owner.Position);
        if (target.IsAlive()) (target as MonsterBase)?.GetMagicTag();
        return true;
    }

    protected override bool IsOfUseOn(Actor actor) => base.IsOfUseOn(actor) || actor is MonsterBase { isHasMagicTag: false };
}
