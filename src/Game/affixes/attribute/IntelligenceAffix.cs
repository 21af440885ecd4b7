/*
 * Raises intelligence by whole points: 3.7 gives 3, and later takes 3.
 */
namespace Gorvath;

public sealed class IntelligenceAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val) => block.intelligence = (int)val;
}
