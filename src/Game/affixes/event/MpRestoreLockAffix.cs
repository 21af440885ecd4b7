namespace Gorvath;

/// <summary>Steals the hero's mana on its way to him.</summary>
public sealed class MpRestoreLockAffix : EventAffixBase;
