/*
 * Raises life by whole points, unlike HpRateAffix, which takes a share.
 */
namespace Gorvath;

public sealed class HpAffix : StatAffix
{
    protected override ActorBuffState Icon => ActorBuffState.eHpUp;

    protected override void Change(BaseAttribute block, float val) => block.hp = (int)val;
}
