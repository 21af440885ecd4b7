/*
 * Raises resistRate, the same field that ResistMAffix changes, but with an icon.
 */
namespace Gorvath;

public sealed class ResistAllAffix : StatAffix
{
    protected override ActorBuffState Icon => ActorBuffState.eAllResistUp;

    protected override void Change(BaseAttribute block, float val) => block.extAttr.resistRate = val;
}
