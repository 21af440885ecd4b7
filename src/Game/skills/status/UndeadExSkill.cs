namespace Gorvath;

/// <summary>The hero's life does not fall below 1.</summary>
public sealed class UndeadExSkill() : GuardSkillBase(ActorBuffState.eUndeadEx);
