namespace Gorvath;

/// <summary>A monster resists magic. No element has a resistance of its own.</summary>
public class ResistMAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.extAttr.resistRate = val;
}
