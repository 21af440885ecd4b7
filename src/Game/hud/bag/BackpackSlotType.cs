namespace Gorvath;

/// <summary>What a slot holds.</summary>
public enum BackpackSlotType
{
    BackpackSlotEquip,
    BackpackSlotMorvane,
    BackpackSlotThingOther,
}
