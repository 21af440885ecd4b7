namespace Gorvath;

/// <summary>A monster that takes less damage.</summary>
public sealed class MMgSkill : MgSkill;
