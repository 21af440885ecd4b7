/*
 * Raises stamina by whole points: 2.9 gives 2, and later takes 2.
 */
namespace Gorvath;

public sealed class StaminaAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.stamina = (int)val;
}
