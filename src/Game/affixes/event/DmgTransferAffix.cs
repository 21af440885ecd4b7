namespace Gorvath;

/// <summary>While there are others, one of them takes the carrier's blows, twice as hard.</summary>
public sealed class DmgTransferAffix() : ShareAffixBase(new DmgTransferExAffix());
