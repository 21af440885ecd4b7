namespace Gorvath;

/// <summary>A little of both.</summary>
public sealed class InjectionSkill : HeroPropSkill
{
    protected override void Work(Hero hero)
    {
        hero.RestoreHp(10);
        hero.RestoreMagic(1);
    }
}
