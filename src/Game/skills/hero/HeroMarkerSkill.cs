/*
 * Uncovers hidden traps or monsters, one kind a cast. IsOfUse asks for at least one unmarked cell
 * of either kind; Apply then picks kind and number, lets HelpBehavior fill a list and plays an
 * effect on each cell in it.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Foresees some traps, or some monsters.</summary>
public sealed class HeroMarkerSkill : HeroSelfSkill
{
    private const int Most = 5;

    public override string Refusal => "ppc_can_not_use_prop";

    private static bool IsAnyTrapLeft => HelpBehavior.IsAnyUnmarked(MaskGridBindType.eTrap);

    private static bool IsAnyMonsterLeft => HelpBehavior.IsAnyUnmarked(MaskGridBindType.eMonster);

    public override bool CheckIsTrigger(Actor actor) => GridWork.GetUsableGridList().Count > 0;

    protected override bool IsOfUse(Hero hero) => IsAnyTrapLeft || IsAnyMonsterLeft;

    protected override void Apply()
    {
        List<MaskGrid> found = [];
        int count = Chance.Rules.Range(1, Most + 1);
        // With both kinds left, a draw of 0.3 means traps and 0.7 monsters; with traps only, both
        // branches give true.
        bool isAboutTraps = Chance.Rules.Fraction() < 0.5f ? IsAnyTrapLeft : !IsAnyMonsterLeft; // where only one kind is left, it is that one
        if (isAboutTraps) HelpBehavior.GetInstance()?.ShowTrap(count, found);
        else HelpBehavior.GetInstance()?.ShowMonster(count, found);
        AudioManager.GetInstance()?.PlayHeroSkillMarkTrap();
        foreach (var cover in found) SkillFxManager.ShowHeroProphetSkill(cover.Owner.Position);
    }
}
