namespace Gorvath;

/// <summary>A monster resists magic.</summary>
public sealed class ResistMAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.extAttr.resistRate = val;
}
