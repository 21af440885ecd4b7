namespace Gorvath;

/// <summary>An effect that monsters cast on the hero. All monsters of a kind share one, so that their casts add up.</summary>
public abstract class MonsterSkillImpBase : SkillBase
{
    protected static readonly Dictionary<MonsterActiveSkillType, MonsterSkillImpBase> skillMap = [];

    public MonsterActiveSkillType skillType;

    protected MonsterSkillImpBase() => isSetReleaseState = false;

    /// <summary>The shared effect of that kind, made when it is first asked for.</summary>
    public static T AddInst<T>(MonsterActiveSkillType type) where T : MonsterSkillImpBase, new()
    {
        if (!skillMap.TryGetValue(type, out var known)) skillMap[type] = known = new T { skillType = type };
        return (T)known;
    }

    /// <summary>The next cast makes a new one.</summary>
    public static void RemoveInst(MonsterActiveSkillType type) => skillMap.Remove(type);
}
