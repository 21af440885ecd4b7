/*
 * Raises mf by whole points; the icon appears only with isShowBuff set.
 */
namespace Gorvath;

/// <summary>The hero finds better things.</summary>
public sealed class MFAffix : StatAffix
{
    protected override ActorBuffState Icon => ActorBuffState.eMfUp;

    protected override void Change(BaseAttribute block, float val) => block.extAttr.mf = (int)val;
}
