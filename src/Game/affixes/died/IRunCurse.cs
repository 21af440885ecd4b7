namespace Gorvath;

/// <summary>What a curse of the run changes, and how it is shown.</summary>
public interface IRunCurse
{
    static abstract ActorDebuffState Icon { get; }

    /// <summary>The state that keeps the curse off the hero.</summary>
    static abstract ActorBuffState Ward { get; }

    static abstract void Change(Hero hero, int val);
}
