namespace Gorvath;

/// <summary>
/// What is asked for all the time, read once for as long as the database stays open: the file can only be replaced
/// after it was closed.
/// </summary>
internal sealed class TableCache<T>(Func<T> read) where T : class
{
    private T? value;
    private DbManagerEx? source;

    public T Value
    {
        get
        {
            var database = DbManagerEx.GetInstance();
            if (value is null || source != database) (value, source) = (read(), database);
            return value;
        }
    }
}
