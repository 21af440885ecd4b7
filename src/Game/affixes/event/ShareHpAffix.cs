namespace Gorvath;

/// <summary>While there are others, they share the carrier's blows.</summary>
public sealed class ShareHpAffix() : ShareAffixBase(new ShareHpExAffix());
