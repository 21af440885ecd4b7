namespace Gorvath;

/// <summary>Lets all others bleed a little.</summary>
public sealed class ShareHpAffix() : ShareAffixBase(new ShareHpExAffix());
