namespace Gorvath;

/// <summary>A place where the player can follow a god.</summary>
public interface IGodBoxTarget
{
    /// <summary>The god who is offered.</summary>
    GodAttribute? Offered { get; }

    /// <summary>The player has chosen to follow the god.</summary>
    void OnGodBoxSelect();
}
