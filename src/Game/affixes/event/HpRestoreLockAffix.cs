namespace Gorvath;

/// <summary>Steals what would heal the hero.</summary>
public sealed class HpRestoreLockAffix : EventAffixBase;
