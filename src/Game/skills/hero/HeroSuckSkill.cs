namespace Gorvath;

/// <summary>Drinks the life of others: none of the heroes can do it yet.</summary>
public static class HeroSuckSkill
{
    /// <summary>While he drinks, his blows look like bats.</summary>
    public static bool isInSuckSkill => false;
}
