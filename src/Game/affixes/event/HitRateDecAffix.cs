namespace Gorvath;

/// <summary>The hero misses more often, by a share of the hit rate that he has when it begins.</summary>
public sealed class HitRateDecAffix : HeroSunderAffixBase<HitRateDecAffix>
{
    protected override BaseExtAttribute Loss(Hero hero) => new() { hitRate = affectVal * hero.HitRate };
}
