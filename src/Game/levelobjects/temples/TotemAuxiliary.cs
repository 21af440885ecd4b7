namespace Gorvath;

/// <summary>Stands at the entry and takes stones. It gives nothing for them.</summary>
public sealed class TotemAuxiliary : TempleAuxiliaryBase
{
    protected override (float Gold, float Silver, float Copper) Gifts => default;

    protected override void Bless(Hero hero, float val) { }
}
