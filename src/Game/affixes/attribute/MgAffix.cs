/*
 * Works through mgRate, a rate that keeps its fraction.
 */
namespace Gorvath;

/// <summary>Takes less damage.</summary>
public sealed class MgAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.extAttr.mgRate = val;
}
