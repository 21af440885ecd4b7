namespace Gorvath;

/// <summary>Stamina, which also makes blood vials heal more.</summary>
public sealed class StaminaAffix : StatAffix
{
    protected override void Change(BaseAttribute block, float val)
    {
        block.stamina = (int)val;
        EnrichVials(target, block.stamina);
    }
}
