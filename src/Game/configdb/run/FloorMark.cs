namespace Gorvath;

/// <summary>
/// What the making of a floor changes for the rest of the run: a gate, a god or a rune word that has come does not come again. A run
/// that goes on has its floor made anew, so it is saved with what was before that floor, and with what the hero has used there.
/// </summary>
public sealed class FloorMark<T>
{
    private T saved;

    public FloorMark(T first)
    {
        Value = saved = first;
        GameData.onClearByLevel += Keep; // whatever he has left lying on the last floor is gone
        GameData.onResetAllData += () => Value = saved = first;
    }

    public T Value { get; set; }

    /// <summary>For the run's save. What it has already changes nothing, so that one line can save and restore.</summary>
    public T Saved
    {
        get => saved;
        set
        {
            if (!EqualityComparer<T>.Default.Equals(saved, value)) saved = Value = value;
        }
    }

    /// <summary>The hero has used what came.</summary>
    public void Keep() => saved = Value;
}
