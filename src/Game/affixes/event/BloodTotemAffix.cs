namespace Gorvath;

/// <summary>A totem that lets blood vials heal more.</summary>
public sealed class BloodTotemAffix : CarriedAffixBase
{
    private const int More = 2;

    protected override void Begin() => BloodItem.SetBaseVal(More);

    protected override void End() => BloodItem.SetBaseVal(-More);
}
