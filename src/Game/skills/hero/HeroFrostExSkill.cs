namespace Gorvath;

/// <summary>Freezes a monster so deep that mana grows in it.</summary>
public sealed class HeroFrostExSkill : HeroFrostSkill
{
    public override bool IsWasted(Actor actor) => base.IsWasted(actor) && actor is MonsterBase { isHasMagicTag: true };

    public override bool Init()
    {
        if (!base.Init()) return false;
        SkillFxManager.ShowDeepFreezeSkill(target.Owner.Position);
        if (target.IsAlive()) (target as MonsterBase)?.GetMagicTag();
        return true;
    }
}
