namespace Gorvath;

/// <summary>Poison hurts the hero less.</summary>
public sealed class PoisonDecAffix : AttributeAffixBase
{
    public override void SetEffect(float val) => MPosionSkill.debuffVal += (int)val;
}
