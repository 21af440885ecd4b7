namespace Gorvath;

/// <summary>Looks good, and does nothing.</summary>
public sealed class TempleSkillExp(TempleAttribute row) : TempleSkillBase(row, "experience");
