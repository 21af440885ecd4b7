namespace Gorvath;

/// <summary>Steals souls on their way to the bottle.</summary>
public sealed class MbRestoreLockAffix : EventAffixBase;
