namespace Gorvath;

/// <summary>Lets another one bleed, twice as much.</summary>
public sealed class DmgTransferAffix() : ShareAffixBase(new DmgTransferExAffix());
