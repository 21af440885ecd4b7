namespace Gorvath.Engine;

/// <summary>
/// Keeps what was used lately, between <paramref name="size"/> values and twice as many: when the young half is full
/// it becomes the old one, and what nobody asked for since the last change is dropped.
/// </summary>
internal sealed class RecentCache<TKey, TValue>(int size, Func<TKey, TValue> make) where TKey : notnull
{
    private Dictionary<TKey, TValue> young = [], old = [];

    public TValue this[TKey key]
    {
        get
        {
            if (young.TryGetValue(key, out var value)) return value;
            if (!old.TryGetValue(key, out value)) value = make(key);
            if (young.Count >= size) (young, old) = ([], young);
            young[key] = value;
            return value;
        }
    }
}
