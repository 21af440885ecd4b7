using Gorvath.Engine;

namespace Gorvath;

/// <summary>Foresees some traps, or some monsters.</summary>
public sealed class HeroMarkerSkill : HeroSelfSkill
{
    private const int Most = 5;

    public override string Refusal => "ppc_can_not_use_prop";

    public override bool CheckIsTrigger(Actor actor) => GridWork.GetUsableGridList().Count > 0;

    protected override bool IsOfUse(Hero hero) =>
        HelpBehavior.IsAnyUnmarked(MaskGridBindType.eTrap) || HelpBehavior.IsAnyUnmarked(MaskGridBindType.eMonster);

    protected override void Apply()
    {
        List<MaskGrid> found = [];
        int count = Chance.Rules.Range(1, Most + 1);
        if (Chance.Rules.Fraction() < 0.5f) HelpBehavior.GetInstance()?.ShowTrap(count, found);
        else HelpBehavior.GetInstance()?.ShowMonster(count, found);
        AudioManager.GetInstance()?.PlayHeroSkillMarkTrap();
        foreach (var cover in found) SkillFxManager.ShowHeroProphetSkill(cover.Owner.Position);
    }
}
