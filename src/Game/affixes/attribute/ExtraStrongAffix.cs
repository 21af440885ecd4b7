namespace Gorvath;

/// <summary>Four times the life and three times the blow, whatever the row says.</summary>
public sealed class ExtraStrongAffix : StatAffix
{
    public override void SetAffixAttr(AffixBaseAttribute? row) => (attr, affectVal) = (row, 1);

    protected override void Change(BaseAttribute block, float val) => (block.extAttr.hpRate, block.extAttr.atkRate) = (3 * val, 2 * val);
}
