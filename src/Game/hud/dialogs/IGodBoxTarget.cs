namespace Gorvath;

/// <summary>A place where the player can follow a god.</summary>
public interface IGodBoxTarget
{
    /// <summary>He believes.</summary>
    void OnGodBoxSelect();
}
