namespace Gorvath;

/// <summary>
/// Lets one list of fields serve both ways: <c>x = way.Of(x, ref kept.x)</c> puts x aside or, on the way back, takes up what was
/// kept. So no field can be saved and forgotten.
/// </summary>
public readonly record struct BothWays(bool IsBack)
{
    public T Of<T>(T present, ref T kept) => IsBack ? kept : kept = present;

    /// <summary>What was never kept leaves the present one.</summary>
    public T OfKept<T>(T present, ref T? kept) where T : class? => IsBack ? kept ?? present : kept = present;

    /// <inheritdoc cref="OfKept{T}(T, ref T)"/>
    public T OfKept<T>(T present, ref T? kept) where T : struct
    {
        if (!IsBack) kept = present;
        return kept ?? present;
    }
}
