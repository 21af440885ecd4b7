namespace Gorvath;

/// <summary>What a curse of the run changes, and how it is shown.</summary>
public interface IRunCurse
{
    static abstract ActorDebuffState Icon { get; }

    /// <summary>Keeps it off.</summary>
    static abstract ActorBuffState Ward { get; }

    static abstract void Change(Hero hero, int val);
}
