/*
 * Sets the eWitchDmgEnhance buff on the target once the base Init succeeds, and removes it before
 * the base UnInit runs.
 */
namespace Gorvath;

/// <summary>The mana that a skill costs also heals.</summary>
public sealed class HeroWitchDmgEnhanceSkill : AttributeAffixBase
{
    public override bool Init()
    {
        if (!base.Init()) return false;
        target.AddBuffState(ActorBuffState.eWitchDmgEnhance);
        return true;
    }

    public override void UnInit()
    {
        target.RemoveBuffState(ActorBuffState.eWitchDmgEnhance);
        base.UnInit();
    }
}
