namespace Gorvath;

public abstract partial class SkillBase
{
    /// <summary>
    /// A skill that comes from somewhere else than the skill bar: an affix, a prop, a blow. It costs no mana and marks no slot.
    /// Whoever makes it keeps it and casts it with <see cref="SetTarget"/>.
    /// </summary>
    public static T MakeStatus<T>(Actor? owner, int round, float val = 0) where T : SkillBase, new() => new()
    {
        isRoot = true,
        isSetReleaseState = false,
        owner = owner,
        attr = new SkillBaseAttribute { skillName = typeof(T).Name, round = round, val = val },
    };
}
