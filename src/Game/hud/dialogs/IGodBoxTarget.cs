namespace Gorvath;

/// <summary>A place where the player can follow a god.</summary>
public interface IGodBoxTarget
{
    /// <summary>Who is offered.</summary>
    GodAttribute? Offered { get; }

    /// <summary>He believes.</summary>
    void OnGodBoxSelect();
}
