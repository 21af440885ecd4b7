namespace Gorvath;

/// <summary>The hero's blows burn for some rounds.</summary>
public sealed class ElementalEnchantingSkill : GuardPropSkill<FireEnchantingSkill>
{
    protected override void Work(Hero hero)
    {
        base.Work(hero);
        root.AutoWork(); // already the next one
    }
}
