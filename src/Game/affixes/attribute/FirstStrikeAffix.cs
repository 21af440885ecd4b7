namespace Gorvath;

/// <summary>Strikes before the hero does, and never unlearns it.</summary>
public sealed class FirstStrikeAffix : AttributeAffixBase
{
    public override void SetEffect(float val) => target.actionSeq = ActionSquence.eFirst;
}
