namespace Gorvath;

/// <summary>A blood vial on its way to the hero: it heals, or raises the maximum of a hero who is whole. The god of rocks adds his own.</summary>
public sealed class HpFlyFx : PositionFxBase
{
    private const int GodOfRockEffectVal = 1;

    /// <summary>Off when a monster steals it.</summary>
    public bool restore = true;

    public override bool IsAwaited => restore;

    private static bool HasGodOfRock => GodAttribute.curGod is { type: GodType.eGodOfRock };

    public override void EndWork()
    {
        base.EndWork();
        if (!restore || Hero.GetCurHero() is not { } hero) return;
        if (hero.HpRate >= 1) Grow(hero, GetVial(false) + (HasGodOfRock ? GodOfRockEffectVal : 0));
        else Heal(hero);
    }

    private static int GetVial(bool isPlus) => GameData.GetLifeForHero(BloodItem.GetVal(isPlus));

    private static void Grow(Hero hero, int val)
    {
        hero.AttrMaxEnhance(new BaseAttribute { hp = val }, true);
        hero.ForceRestoreAllHp();
    }

    private void Heal(Hero hero)
    {
        hero.RestoreHp(GetVial(true));
        if (!HasGodOfRock || hero.IsHasBehaviorState(ActorBehaviorState.eHpCanNotBeRestored)) return;
        if (hero.HpRate < 1)
        {
            hero.RestoreHp(GodOfRockEffectVal);
            hero.HpMaxEnhanceOnly(GodOfRockEffectVal);
        }
        if (hero.HpRate >= 1) Grow(hero, GodOfRockEffectVal);
    }
}
